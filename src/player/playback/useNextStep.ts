import { useEffect, useState } from 'react';
import { useIsListening } from '#/platform/useIsListening';

const COUNTDOWN = 5;

interface NextStepOptions {
  openNextStep: () => void;
  connected: boolean;
  isCovered: boolean;
}

/**
 * Offers the next step and opens it by itself after a countdown, unless there is no connection or the
 * screen is read to the viewer: they may be anywhere on the page by then.
 */
export function useNextStep({ openNextStep, connected, isCovered }: NextStepOptions) {
  /** Seconds left; null while no step is offered. */
  const [timeRemain, setTimeRemain] = useState<number | null>(null);
  const isListening = useIsListening();

  const offerNextStep = () => setTimeRemain(COUNTDOWN);
  const cancelNextStep = () => setTimeRemain(null);
  const confirmNextStep = () => {
    cancelNextStep();
    openNextStep();
  };

  useEffect(() => {
    if (timeRemain === 0 && connected) confirmNextStep();
  }, [timeRemain]);

  useEffect(() => {
    if (!timeRemain || isCovered || isListening) return;
    const timer = setTimeout(() => setTimeRemain(timeRemain - 1), 1000);
    return () => clearTimeout(timer);
  }, [timeRemain, isCovered, isListening]);

  return { timeRemain, offerNextStep, cancelNextStep, confirmNextStep };
}
