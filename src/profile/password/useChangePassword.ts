/*
 * Runs the form for changing a password, for whichever view shows it. On each render the typed
 * values are judged by the caller's rules, and `change` sends them only when both the schema and
 * those rules agree. A failure becomes `refusal` while the form is shown, and a message outside it
 * otherwise.
 */
import { useEffect, useState } from 'react';
import { userApi } from '#/core/api/userApi';
import { useLiveForm } from '#/core/forms/useLiveForm';
import { accepted } from '#/core/http/accepted';
import { parseErrorMessage } from '#/core/messages';
import { useAction } from '#/core/requests/useAction';
import { useLatestCallback } from '#/core/useLatestCallback';
import { type FailureReport, keepScreenPrivate } from '#/platform/crashReport';
import { showMessageAtTop } from '../showMessageAtTop';
import {
  changePasswordSchema,
  type PasswordChange,
  type PasswordRule,
} from './changePasswordRules';

const EMPTY: PasswordChange = { old_password: '', password: '', password_confirmation: '' };

interface ChangePasswordOptions {
  /** Nothing that was typed outlives the time that the form shows. */
  isShown: boolean;
  rules: readonly PasswordRule[];
  report: FailureReport;
  onChanged: () => void;
}

export function useChangePassword({ isShown, rules, report, onChanged }: ChangePasswordOptions) {
  const form = useLiveForm(EMPTY, changePasswordSchema);
  const [refusal, setRefusal] = useState('');
  const checkedRules = rules.map(({ textKey, isKept }) => ({
    textKey,
    isKept: isKept(form.values),
  }));
  // An empty list of rules counts as kept, which leaves the schema as the only check.
  const areRulesKept = checkedRules.every(({ isKept }) => isKept);

  // The cleanup runs when `isShown` turns false and also when the view goes away while shown, so
  // the screen's privacy ends with the form in both cases.
  useEffect(() => {
    if (!isShown) return;
    const endPrivacy = keepScreenPrivate();
    return () => {
      endPrivacy();
      form.reset();
      setRefusal('');
    };
  }, [isShown]);

  // A request can fail after the form was hidden. Its text would then be seen by nobody, so it
  // goes to the top of the page instead.
  const tellRefusal = useLatestCallback((text: string) =>
    isShown ? setRefusal(text) : showMessageAtTop(text),
  );

  const { run, isRunning } = useAction(
    async () => {
      // Clears the last attempt's refusal, which would otherwise stand beside the new one while it
      // runs.
      setRefusal('');
      accepted(await userApi.updatePassword(form.values).fetch());
      // Reached only if neither the request nor `accepted` has thrown.
      onChanged();
    },
    { report, onError: (error) => tellRefusal(parseErrorMessage(error)) },
  );

  return {
    values: form.values,
    field: form.field,
    rules: checkedRules,
    areRulesKept,
    refusal,
    forgetRefusal: () => setRefusal(''),
    change() {
      // `form.check()` stands first because `&&` stops early: the other way round, a broken rule
      // would keep the fields from being checked.
      if (form.check() && areRulesKept) run();
    },
    isChanging: isRunning,
  };
}
