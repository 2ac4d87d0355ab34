import { SegmentControl } from 'design-system';
import { useState } from 'react';
import { Specimens } from '../Specimens';

const SIZES = ['sm', 'md', 'lg', 'xlg', 'xxlg'] as const;
const VARIANTS = ['default', 'primary', 'dark', 'brand'] as const;
const ITEMS = [
  { key: 'lesson', label: 'یادداشت‌های این درس' },
  { key: 'all', label: 'همه (12)' },
  { key: 'off', label: 'غیرفعال', disabled: true },
];

export function SegmentControlSection() {
  const [value, setValue] = useState('lesson');
  const control = { items: ITEMS, value, onChange: setValue, rtl: true };

  return (
    <>
      <Specimens title="variant" isColumn>
        {VARIANTS.map((variant) => (
          <SegmentControl key={variant} {...control} variant={variant} size="xlg" />
        ))}
      </Specimens>
      <Specimens title="size" isColumn>
        {SIZES.map((size) => (
          <SegmentControl key={size} {...control} size={size} />
        ))}
      </Specimens>
      <Specimens title="disabled" isColumn>
        <SegmentControl {...control} disabled />
      </Specimens>
    </>
  );
}
