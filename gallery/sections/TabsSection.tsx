import { AppText, Tabs } from 'design-system';
import { useState } from 'react';
import { Specimens } from '../Specimens';

const ITEMS = [
  { id: 'info', label: 'اطلاعات شخصی', rightIcon: 'User' as const },
  { id: 'interests', label: 'علاقه‌مندی‌ها', rightIcon: 'Heartlike' as const, badge: 12 },
  { id: 'off', label: 'غیرفعال', disabled: true },
  { id: 'orders', label: 'سفارش‌ها', badge: 0 },
  { id: 'wallet', label: 'کیف پول' },
];
const SIZES = ['sm', 'md', 'lg'] as const;

export function TabsSection() {
  const [value, setValue] = useState('info');
  const tabs = { items: ITEMS, value, onChange: setValue, rtl: true };

  return (
    <>
      <Specimens title="fit" isColumn>
        {SIZES.map((size) => (
          <Tabs key={size} {...tabs} size={size} />
        ))}
        <Tabs {...tabs} items={ITEMS.slice(0, 2)} />
        <Tabs {...tabs} items={ITEMS.slice(0, 2)} rtl={false} />
      </Specimens>
      <Specimens title="rect, accessories" isColumn>
        {SIZES.map((size) => (
          <Tabs key={size} {...tabs} size={size} variant="rect" />
        ))}
        <Tabs
          {...tabs}
          variant="rect"
          showsScrollIndicator={false}
          leadingAccessory={<AppText>قبل</AppText>}
          trailingAccessory={<AppText>بعد</AppText>}
        />
      </Specimens>
      <Specimens title="vertical" isColumn>
        <Tabs {...tabs} orientation="vertical" />
        <Tabs {...tabs} orientation="vertical" variant="rect" rtl={false} />
      </Specimens>
    </>
  );
}
