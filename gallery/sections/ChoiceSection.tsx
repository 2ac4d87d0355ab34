/*
 * Shows checkboxes, radios and switches in their sizes and in disabled and other special states.
 * The controls of one kind share a single state value, so changing one moves its siblings. Several
 * of the others have no handler and keep the props they are given.
 */
import { Checkbox, Radio, Switch } from 'design-system';
import { useState } from 'react';
import { Specimens } from '../Specimens';

const SIZES = ['small', 'medium', 'large'] as const;
const LABEL = 'دوره‌های رایگان 12';

export function ChoiceSection() {
  // Shared by the three sizes. The indeterminate checkbox also writes to it, though it does not
  // display it.
  const [isChecked, setIsChecked] = useState(true);
  // Here the sizes double as the choices: pressing the 'large' radio stores 'large', and the other
  // two stop being selected.
  const [chosenSize, setChosenSize] = useState<string>('medium');
  // Drives four switches, the three sizes and the right-to-left one, so both directions can be
  // compared in the same position.
  const [isOn, setIsOn] = useState(true);

  return (
    <>
      <Specimens title="Checkbox">
        {SIZES.map((size) => (
          <Checkbox
            key={size}
            size={size}
            label={LABEL}
            checked={isChecked}
            onValueChange={setIsChecked}
          />
        ))}
        <Checkbox label="indeterminate" indeterminate onValueChange={setIsChecked} />
        <Checkbox label="disabled" disabled />
        <Checkbox label="disabled" disabled checked />
        <Checkbox label="disabled" disabled indeterminate />
        <Checkbox label="row-reverse" style={{ flexDirection: 'row-reverse' }} />
      </Specimens>
      <Specimens title="Radio">
        {SIZES.map((size) => (
          <Radio
            key={size}
            size={size}
            label={LABEL}
            selected={size === chosenSize}
            onPress={() => setChosenSize(size)}
          />
        ))}
        <Radio label="disabled" disabled />
        <Radio label="disabled" disabled selected />
        <Radio />
      </Specimens>
      <Specimens title="Switch">
        {SIZES.map((size) => (
          <Switch key={size} size={size} label={LABEL} value={isOn} onValueChange={setIsOn} />
        ))}
        <Switch direction="rtl" label="rtl" value={isOn} onValueChange={setIsOn} />
        <Switch label="disabled" disabled />
        <Switch label="disabled" disabled value />
      </Specimens>
    </>
  );
}
