import { useEffect, useState } from 'react';

const COUNTDOWN = 5;

/** Offers the next step and opens it by itself after a countdown, unless there is no connection. */
export function useNextStep(openNextStep: () => void, connected: boolean) {
  /** Seconds left; null while no step is offered. */
  const [timeRemain, setTimeRemain] = useState<number | null>(null);

  const offerNextStep = () => setTimeRemain(COUNTDOWN);
  const cancelNextStep = () => setTimeRemain(null);
  const confirmNextStep = () => {
    cancelNextStep();
    openNextStep();
  };

  useEffect(() => {
    if (timeRemain === 0 && connected) confirmNextStep();
    if (!timeRemain) return;
    const timer = setTimeout(() => setTimeRemain(timeRemain - 1), 1000);
    return () => clearTimeout(timer);
  }, [timeRemain]);

  return { timeRemain, offerNextStep, cancelNextStep, confirmNextStep };
}
