import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import type { FormRules } from '#/core/forms/useForm';
import { useLiveForm } from '#/core/forms/useLiveForm';
import type { FailureReport } from '#/platform/crashReport';
import { useUnsentText } from './useUnsentText';

interface UnsentFormOptions<Values> {
  empty: Values;
  rules: FormRules<Values>;
  /** Tells whether the platform took it, as `deliver` does. What is given up meanwhile is called off. */
  submit: (values: Values, calledOff: AbortSignal) => Promise<boolean>;
  /** The form is empty again. */
  onArrived?: () => void;
  report?: (values: Values) => FailureReport;
}

/** A form whose fields are kept, as by `useUnsentText`, until the platform has accepted them. */
export function useUnsentForm<Values extends object>(
  purpose: string,
  { empty, rules, submit, onArrived, report }: UnsentFormOptions<Values>,
) {
  const unsent = useUnsentText(purpose, empty, {
    onArrived() {
      form.reset(empty);
      onArrived?.();
    },
    report: report && ((): FailureReport => report(values)),
  });
  const form = useLiveForm(unsent.start, rules);
  const { values, isValid } = form;
  useEffect(() => unsent.keep(isBlank(values) ? undefined : values), [values]);

  return {
    ...form,
    /** What is on its way can't be changed any more. */
    field: <Name extends keyof Values>(name: Name) => ({
      ...form.field(name),
      editable: !unsent.isOnItsWay,
    }),
    isSending: unsent.isOnItsWay,
    send() {
      if (!isValid) return;
      Keyboard.dismiss();
      unsent.send(values, (calledOff) => submit(values, calledOff));
    },
    giveUp: unsent.giveUp,
  };
}

const isBlank = (values: object) => Object.values(values).every((value) => value.length === 0);
