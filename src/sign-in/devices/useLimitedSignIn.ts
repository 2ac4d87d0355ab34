/*
 * Runs a sign-in call and sends its outcome one of two ways. An outcome with a held-back id leads
 * to fetching the active devices, which fills the state behind the sheet; without one, the sign-in
 * is finished at once. From the sheet, a completed login joins the same finishing step.
 */
import { useState } from 'react';
import { accepted } from '#/core/http/accepted';
import type { RequestHandle } from '#/core/http/HttpService';
import { parseErrorMessage, showErrorMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { AuthResult } from '#/core/records/AuthResult';
import { useAction } from '#/core/requests/useAction';
import { deviceApi } from '../api/deviceApi';
import { authResultOf, heldBackIdOf, outcomeOf } from '../api/signInOutcome';
import { useFinishSignIn } from '../useFinishSignIn';
import type { HeldBackSignIn } from './ActiveDevicesLimitSheet';

/**
 * Signs in, and where the limit on devices holds that back, by way of the list of devices. The
 * screen draws an `ActiveDevicesLimitSheet` with `devicesSheet`.
 */
export function useLimitedSignIn(subscriptionPlanId?: number) {
  const navigation = useAppNavigation();
  const finishSignIn = useFinishSignIn(subscriptionPlanId);
  // Null while there is nothing for the sheet to show.
  const [heldBack, setHeldBack] = useState<HeldBackSignIn | null>(null);

  const { run: showDevices } = useAction(
    async (tempId: string) => {
      const { data } = accepted(await deviceApi.activeDevices(tempId).fetch());
      // The id is kept beside its devices for the sheet. A reply without data gives an empty list,
      // so the sheet still has something to draw.
      setHeldBack({ tempId, devices: data?.devices ?? [] });
    },
    {
      onError(error) {
        showErrorMessage(parseErrorMessage(error));
        navigation.goBack();
      },
    },
  );

  async function signInWith(name: string, call: RequestHandle<{ data: AuthResult }>) {
    const outcome = await outcomeOf(name, call);
    const tempId = heldBackIdOf(outcome);
    if (tempId) await showDevices(tempId);
    else await finishSignIn(authResultOf(outcome));
  }

  const devicesSheet = {
    signIn: heldBack,
    onClose() {
      setHeldBack(null);
      navigation.goBack();
    },
    async onLoginDone(result: AuthResult) {
      // Empties the sheet's state before finishing, so the sheet is not left with a sign-in that
      // is already done.
      setHeldBack(null);
      await finishSignIn(result);
    },
  };

  return { signInWith, showDevices, devicesSheet };
}
