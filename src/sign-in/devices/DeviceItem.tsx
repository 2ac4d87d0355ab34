/*
 * Draws one signed-in device as a row with a button that signs it out. A press sends the device's
 * id together with that of the waiting sign-in. Once the reply is accepted, the row greys itself
 * and passes on whether there is room now. `ActiveDevicesLimitSheet` gives its state setter as
 * `onCanLogin`, so the latest reply decides whether the login button there can be pressed.
 */
import { AppButton, AppText, type Theme, useStyledTheme } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { accepted } from '#/core/http/accepted';
import { useAction } from '#/core/requests/useAction';
import { t } from '#/texts/t';
import { Plate } from '#/widgets/Plate';
import { type ActiveDevice, deviceApi } from '../api/deviceApi';
import { DevicePicture } from './DevicePicture';
import { deviceKindOf } from './deviceKind';

interface DeviceItemProps {
  device: ActiveDevice;
  /**
   * Stands for the sign-in that waits, not for this device, whose own `id` goes out as `token_id`.
   */
  tempId: string;
  isLastItem: boolean;
  /** Told after each device that is signed out whether there is room for this one. */
  onCanLogin: (canLogin: boolean) => void;
}

export function DeviceItem({ device, tempId, isLastItem, onCanLogin }: DeviceItemProps) {
  const { id, device_info, last_used_at, ip } = device;
  // Kept in the row because the parent's list doesn't change: the device stays in view with its
  // button disabled, so it can't be signed out twice.
  const [isLoggedOut, setIsLoggedOut] = useState(false);
  const { run: logoutDevice, isRunning } = useAction(async () => {
    const call = deviceApi.logoutActiveDevice({ temp_id: tempId, token_id: id });
    const { data } = accepted(await call.fetch());
    // Comes after `accepted`, so a call that throws leaves the button ready for another try.
    setIsLoggedOut(true);
    // Only a literal `true` opens the way. A reply without data or without the flag counts as no
    // room, and takes back an earlier `true`.
    onCanLogin(data?.can_login === true);
  });

  const styles = useStyledTheme(createDeviceItemStyles);
  // `as const` keeps the literal types, which would widen to `string` and no longer fit the props
  // that both detail lines spread.
  const detail = { variant: 'Title_xsm', color: isLoggedOut ? 'disable' : 'tertiary' } as const;

  return (
    <View style={[styles.row, !isLastItem && styles.divided]}>
      <Plate size={40} color="secondary">
        <DevicePicture kind={deviceKindOf(device_info)} />
      </Plate>
      <View style={styles.texts}>
        <AppText
          variant="Title_sm"
          color={isLoggedOut ? 'disable' : 'secondary'}
          forcePersianNumbers={false}
        >
          {device_info ?? t('login.unknownDevice')}
        </AppText>
        {last_used_at && <AppText {...detail}>{last_used_at}</AppText>}
        {ip && (
          <AppText {...detail} forcePersianNumbers={false}>
            {`IP: ${ip}`}
          </AppText>
        )}
      </View>
      <AppButton
        title={isLoggedOut ? t('login.hasLogout') : t('profile.exit')}
        variant={isLoggedOut ? 'neutral' : 'danger'}
        appearance="outline"
        disabled={isLoggedOut}
        inProgress={isRunning}
        onPress={logoutDevice}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The texts take the width that is left, and the minimum width keeps the button from shrinking
 * under a short title.
 */
const createDeviceItemStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_12,
      paddingVertical: spacing.sds_12,
    },
    divided: { borderBottomWidth: 1, borderColor: color.border.divider },
    texts: { flex: 1 },
    button: { alignSelf: 'center', minWidth: 75 },
  });
