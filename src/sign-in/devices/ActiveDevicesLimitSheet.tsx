import { AppText } from 'design-system';
import { useState } from 'react';
import { View } from 'react-native';
import type { AuthResult } from '#/core/records/AuthResult';
import { useAction } from '#/core/requests/useAction';
import { t } from '#/texts/t';
import { SorvModal } from '#/widgets/SorvModal';
import { WideButton } from '#/widgets/WideButton';
import { authApi } from '../api/authApi';
import type { ActiveDevice } from '../api/deviceApi';
import { getAuthDeviceNameParam } from '../api/getAuthDeviceNameParam';
import { authResultOf, outcomeOf } from '../api/signInOutcome';
import { AuthLayout } from '../layout/AuthLayout';
import { DeviceItem } from './DeviceItem';

/** A sign-in that waits until the account is signed out on another device. */
export interface HeldBackSignIn {
  tempId: string;
  devices: ActiveDevice[];
}

interface SheetActions {
  /** The user gave up. */
  onClose: () => void;
  onLoginDone: (result: AuthResult) => Promise<void>;
}

/** Lets the user make room for this device, and then signs in. It is open while a sign-in waits. */
export const ActiveDevicesLimitSheet = ({
  signIn,
  ...actions
}: SheetActions & { signIn: HeldBackSignIn | null }) => (
  <SorvModal visible={signIn !== null} animationType="slide" onRequestClose={actions.onClose}>
    {signIn && <ActiveDevices {...signIn} {...actions} />}
  </SorvModal>
);

function ActiveDevices({ tempId, devices, onClose, onLoginDone }: HeldBackSignIn & SheetActions) {
  // Where nothing is left to sign out of, there is room by now.
  const [canLogin, setCanLogin] = useState(devices.length === 0);
  const { run: login, isRunning } = useAction(async () => {
    const call = authApi.loginWithTempId(tempId, getAuthDeviceNameParam());
    await onLoginDone(authResultOf(await outcomeOf(tempId, call)));
  });

  return (
    <AuthLayout showLogo title={t('login.activeDevicesLimit')} onBackPress={onClose}>
      <AppText variant="Body_sm" color="secondary">
        {t('login.activeDevicesLimitDesc')}
      </AppText>
      <View>
        {devices.map((device, index) => (
          <DeviceItem
            key={device.id}
            device={device}
            tempId={tempId}
            isLastItem={index === devices.length - 1}
            onCanLogin={setCanLogin}
          />
        ))}
      </View>
      <WideButton
        title={t('login.confirmAndLogin')}
        size="xlg"
        disabled={!canLogin}
        inProgress={isRunning}
        onPress={login}
      />
    </AuthLayout>
  );
}
