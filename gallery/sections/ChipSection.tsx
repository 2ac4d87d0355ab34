/*
 * Shows chips in each variant and colour, then by size with icons, rounded and busy, and lastly
 * with an overlong label. The coloured chips can be selected; one state value serves them all.
 */
import { Chip } from 'design-system';
import { useState } from 'react';
import { Specimens } from '../Specimens';

/**
 * Each name is also the chip's label, its key and the value stored when it is pressed.
 */
const COLORS = ['default', 'brand', 'accent', 'danger', 'success', 'warning', 'info'] as const;
const VARIANTS = ['fill', 'light', 'outline'] as const;
/**
 * Mapped four times: with icons, rounded, busy and with the long text.
 */
const SIZES = ['lg', 'md', 'sm'] as const;

export function ChipSection() {
  // Holds a colour and no variant, so pressing 'danger' in one row selects the 'danger' chip in
  // all three rows and clears 'brand' in each.
  const [pressed, setPressed] = useState('brand');

  return (
    <>
      {VARIANTS.map((variant) => (
        <Specimens key={variant} title={`${variant}: press to select`}>
          {COLORS.map((color) => (
            <Chip
              key={color}
              variant={variant}
              color={color}
              label={color}
              selected={color === pressed}
              onPress={() => setPressed(color)}
            />
          ))}
          <Chip variant={variant} label="disabled" disabled />
        </Specimens>
      ))}
      <Specimens title="size, type, icons">
        {SIZES.map((size) => (
          <Chip
            key={size}
            size={size}
            label="فیلتر 3"
            iconLeft="Preferences"
            iconRight="ArrowDown2"
          />
        ))}
        {SIZES.map((size) => (
          <Chip key={size} size={size} type="rounded" variant="light" label="برنامه‌نویسی" />
        ))}
        {SIZES.map((size) => (
          <Chip key={size} size={size} label="در حال انجام" iconLeft="Swap" inProgress />
        ))}
      </Specimens>
      <Specimens title="a long label" isColumn>
        {SIZES.map((size) => (
          <Chip key={size} size={size} label={'آموزش برنامه‌نویسی پایتون از صفر '.repeat(3)} />
        ))}
      </Specimens>
    </>
  );
}
