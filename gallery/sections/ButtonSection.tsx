/*
 * Shows the buttons by size, by appearance and variant, and with awkward widths and side
 * components, followed by the spinner alone. The grids come from the three lists below, so adding
 * a value to one extends the matching part.
 */
import { AppButton, Spinner, useTheme } from 'design-system';
import { Specimens } from '../Specimens';

const VARIANTS = ['primary', 'secondary', 'danger', 'success', 'neutral', 'warning'] as const;
/**
 * Each appearance gets its own block of six variants plus a disabled and a busy button: eight
 * buttons, or forty over the five blocks.
 */
const APPEARANCES = ['filled', 'outline', 'text', 'ghost', 'textAction'] as const;
const SIZES = ['xlg', 'lg', 'md', 'sm'] as const;

export function ButtonSection() {
  // The spinners at the end take their colours from the theme, so they change along with it.
  const { color } = useTheme();

  return (
    <>
      <Specimens title="size">
        {SIZES.map((size) => (
          <AppButton key={size} title="ثبت ۱۲ نظر" size={size} iconLeft="Plus" iconRight="Star" />
        ))}
      </Specimens>
      {APPEARANCES.map((appearance) => (
        <Specimens key={appearance} title={appearance}>
          {VARIANTS.map((variant) => (
            <AppButton key={variant} title="خرید دوره" {...{ variant, appearance }} />
          ))}
          <AppButton title="غیرفعال" appearance={appearance} disabled />
          <AppButton title="در حال ثبت" appearance={appearance} iconLeft="Plus" inProgress />
        </Specimens>
      ))}
      <Specimens title="width, long titles, side components" isColumn>
        <AppButton title="ادامه یادگیری" size="lg" width="full" />
        <AppButton title="عنوانی که بسیار بلندتر از عرض یک گوشی کوچک است و جا نمی‌شود" size="lg" />
        <AppButton title="عنوانی که بسیار بلندتر از عرض یک گوشی کوچک است و جا نمی‌شود" size="sm" />
        <AppButton
          title="همراه اجزای کناری"
          leftComponent={() => <Spinner size={16} />}
          rightComponent={() => <Spinner size={16} />}
        />
      </Specimens>
      <Specimens title="Spinner">
        <Spinner color={color.icon.brand} />
        <Spinner color={color.icon.primary} size={48} />
      </Specimens>
    </>
  );
}
