import { Stepper } from 'design-system';
import { Specimens } from '../Specimens';

const STEPS = [
  { label: 'سبد', description: 'دو دوره' },
  { label: 'پرداخت', description: 'درگاه بانکی' },
  { label: 'پایان' },
];

export function StepperSection() {
  return (
    <Specimens title="Stepper" isColumn>
      <Stepper steps={STEPS} currentStep={1} direction="rtl" />
      <Stepper steps={STEPS} currentStep={2} direction="rtl" variant="vertical" />
      <Stepper steps={STEPS} currentStep={1} variant="vertical" />
      <Stepper steps={STEPS} currentStep={1} direction="rtl" mode="optional" currentIcon="Wallet" />
    </Specimens>
  );
}
