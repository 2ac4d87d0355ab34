/*
 * Keeps free mode and the state of the country check, and shares both through AppConfigContext.
 * Mounting starts no check: retryIpCheck must be called, and it asks isAbroad and hands the answer
 * to setFreeMode.
 */
import { type PropsWithChildren, useRef, useState } from 'react';
import { commonApi } from '#/core/api/commonApi';
import { IS_CAFEBAZAAR, IS_MYKET } from '#/core/http/editions';
import { showInfoMessage } from '#/core/messages';
import { t } from '#/texts/t';
import { AppConfigContext } from './useAppConfig';

const HOME_COUNTRY = 'Iran';

/** Holds the switch that hides everything for sale, and the country check that turns it. */
export function AppConfigProvider({ children }: PropsWithChildren) {
  const [freeMode, setFreeModeState] = useState(false);
  const [ipCheckStatus, setIpCheckStatus] = useState<'idle' | 'checking' | 'success'>('idle');
  const isChecking = useRef(false);
  const isNoticeShown = useRef(false);

  const setFreeMode = (value: boolean) => {
    setFreeModeState(value);
    if (!value || isNoticeShown.current) return;
    isNoticeShown.current = true;
    showInfoMessage(t('splashScreen.vpnAlarm'));
  };

  const retryIpCheck = async () => {
    // A ref changes at once, while ipCheckStatus would still read "idle" for a second call made
    // before the next render.
    if (isChecking.current) return;
    isChecking.current = true;
    setIpCheckStatus('checking');
    setFreeMode(await isAbroad());
    setIpCheckStatus('success');
    isChecking.current = false;
  };

  return (
    <AppConfigContext value={{ freeMode, setFreeMode, ipCheckStatus, retryIpCheck }}>
      {children}
    </AppConfigContext>
  );
}

async function isAbroad(): Promise<boolean> {
  // The app stores sell in one country only.
  if (IS_CAFEBAZAAR || IS_MYKET) return false;
  try {
    const { country } = await commonApi.ipInfo().fetchInBackground();
    // A missing country counts as being at home.
    return Boolean(country) && country !== HOME_COUNTRY;
  } catch (error) {
    console.warn('IP Check failed', error);
    // A failed check counts as abroad; returning here also lets retryIpCheck go on to clear
    // isChecking.
    return true;
  }
}
