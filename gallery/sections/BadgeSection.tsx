/*
 * Lays out badges in two groups: the three variants in each colour plus a disabled one, and then
 * the three appearances in each size. The second group uses a number as its label, where the first
 * uses text.
 */
import { AppBadge } from 'design-system';
import { Specimens } from '../Specimens';

/**
 * Seven colours and one disabled badge make eight badges for each variant.
 */
const COLORS = ['default', 'brand', 'accent', 'danger', 'success', 'warning', 'info'] as const;

export function BadgeSection() {
  return (
    <>
      {(['fill', 'light', 'text'] as const).map((variant) => (
        <Specimens key={variant} title={variant}>
          {COLORS.map((color) => (
            <AppBadge key={color} label="٪۲۰ تخفیف" iconLeft="Discount" {...{ variant, color }} />
          ))}
          <AppBadge label="غیرفعال" iconRight="Lock" variant={variant} disabled />
        </Specimens>
      ))}
      {(['square', 'rounded', 'number'] as const).map((appearance) => (
        <Specimens key={appearance} title={appearance}>
          {(['md', 'sm', 'xsm'] as const).map((size) => (
            <AppBadge
              key={size}
              label={3}
              iconLeft="Star"
              color="brand"
              {...{ size, appearance }}
            />
          ))}
        </Specimens>
      ))}
    </>
  );
}
