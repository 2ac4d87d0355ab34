/*
 * Shows icon buttons for each appearance: the seven variants, two disabled ones and two sizes.
 */
import { IconButton } from 'design-system';
import { Specimens } from '../Specimens';

const VARIANTS = ['neutral', 'brand', 'accent', 'danger', 'success', 'warning', 'info'] as const;

/**
 * Returns the array of blocks itself with no wrapper, which is why each block carries a key.
 */
export function IconButtonSection() {
  return (['default', 'light', 'outline'] as const).map((appearance) => (
    <Specimens key={appearance} title={appearance}>
      {VARIANTS.map((variant) => (
        <IconButton key={variant} icon="Heartlike" {...{ variant, appearance }} />
      ))}
      <IconButton icon="Heartlike" appearance={appearance} disabled />
      <IconButton icon="Heartlike" appearance={appearance} disabled customColor="danger" />
      <IconButton icon="Share" appearance={appearance} size="lg" />
      <IconButton icon="Share" appearance={appearance} size="sm" />
    </Specimens>
  ));
}
