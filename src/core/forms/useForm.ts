import { useState } from 'react';
import { type PlainTextKey, t } from '#/texts/t';

type Errors<Values> = { [Name in keyof Values]?: PlainTextKey };

/** What is wrong with a field's value, as the key of the text that says it; nothing when it will do. */
export type FormRules<Values> = {
  [Name in keyof Values]?: (value: Values[Name], values: Values) => PlainTextKey | undefined;
};

/**
 * A form's values and whether they keep its rules. A field's error shows once the user has left it.
 * `onEdit` hears of every change, as of one that outdates the server's answer to the last attempt.
 */
export function useForm<Values extends object>(
  initial: Values,
  rules: FormRules<Values>,
  onEdit?: () => void,
) {
  const [values, setValues] = useState(initial);
  const [shownErrors, setShownErrors] = useState<Errors<Values>>({});

  const errors = findErrors(values, rules);

  const setValue = <Name extends keyof Values>(name: Name, value: Values[Name]) => {
    setValues((current) => ({ ...current, [name]: value }));
    setShownErrors((current) => ({ ...current, [name]: undefined }));
    onEdit?.();
  };

  return {
    values,
    /** Of every field, whether shown or not. */
    errors,
    isValid: Object.keys(errors).length === 0,
    setValue,
    reset(to = initial) {
      setValues(to);
      setShownErrors({});
    },
    /** What a text field takes: `<AppInput {...form.field('phone')} />`. */
    field: <Name extends keyof Values>(name: Name) => ({
      value: values[name],
      errorMessage: t(shownErrors[name]),
      onChangeText: (value: Values[Name]) => setValue(name, value),
      onBlur: () => setShownErrors((current) => ({ ...current, [name]: errors[name] })),
    }),
  };
}

function findErrors<Values extends object>(values: Values, rules: FormRules<Values>) {
  const errors: Errors<Values> = {};
  for (const name in rules) {
    const error = rules[name]?.(values[name], values);
    if (error) errors[name] = error;
  }
  return errors;
}
