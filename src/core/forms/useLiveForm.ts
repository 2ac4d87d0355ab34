import { useRef, useState } from 'react';
import { t } from '#/texts/t';
import { type FormRules, useForm } from './useForm';

/**
 * A form that says what is wrong with a field while it is being edited. It is filled from `stored`,
 * and anew whenever that has changed.
 */
export function useLiveForm<Values extends object>(stored: Values, rules: FormRules<Values>) {
  const form = useForm(stored, rules);
  const [checked, setChecked] = useState<readonly (keyof Values)[]>([]);
  const [source, setSource] = useState(stored);
  const inputs = useRef<{ [Name in keyof Values]?: { focus(): void } | null }>({});

  const reset = (to = stored) => {
    form.reset(to);
    setChecked([]);
  };
  if (JSON.stringify(source) !== JSON.stringify(stored)) {
    setSource(stored);
    reset();
  }

  const setValue: typeof form.setValue = (name, value) => {
    form.setValue(name, value);
    setChecked((names) => [...names, name]);
  };

  return {
    ...form,
    setValue,
    reset,
    /** Says all that is wrong, and whether nothing is. */
    check(): boolean {
      const names = Object.keys(rules) as (keyof Values)[];
      setChecked(names);
      const firstWrong = names.find((name) => form.errors[name]);
      // The page may have scrolled past it, and follows the focus.
      if (firstWrong) inputs.current[firstWrong]?.focus();
      return form.isValid;
    },
    field: <Name extends keyof Values>(name: Name) => ({
      inputRef(input: { focus(): void } | null) {
        inputs.current[name] = input;
      },
      value: form.values[name],
      errorMessage: checked.includes(name) ? t(form.errors[name]) : '',
      onChangeText: (value: Values[Name]) => setValue(name, value),
    }),
  };
}
