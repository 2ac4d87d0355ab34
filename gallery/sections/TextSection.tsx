import { AppText, useTheme } from 'design-system';
import { Specimens } from '../Specimens';

const SAMPLE = 'آموزش برنامه‌نویسی از صفر، ۱۴۰۴ و 2025';

export function TextSection() {
  const { typography, color } = useTheme();
  const variants = Object.keys(typography) as (keyof typeof typography)[];
  const roles = Object.keys(color.text) as (keyof typeof color.text)[];

  return (
    <>
      <Specimens title="variant" isColumn>
        {variants.map((variant) => (
          <AppText key={variant} variant={variant}>
            {SAMPLE} {variant}
          </AppText>
        ))}
      </Specimens>
      <Specimens title="color">
        {roles.map((role) => (
          <AppText key={role} color={role}>
            {role}
          </AppText>
        ))}
      </Specimens>
      <Specimens title="forcePersianNumbers, textAlign" isColumn>
        <AppText forcePersianNumbers={false}>{SAMPLE} false</AppText>
        <AppText textAlign="center">{SAMPLE} center</AppText>
        <AppText textAlign="left">{SAMPLE} left</AppText>
      </Specimens>
    </>
  );
}
