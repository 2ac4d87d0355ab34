/*
 * Shows button groups in each variant and size, then one with equal shares and one made of icons.
 * All the groups with text labels read one selected id, so a press in one moves the selection in
 * the others too. The icon group has a fixed selection and no click handler.
 */
import { ButtonGroup } from 'design-system';
import { useState } from 'react';
import { Specimens } from '../Specimens';

const SIZES = ['lg', 'md', 'sm'] as const;
const VARIANTS = ['fill', 'outline', 'neutral'] as const;

export function ButtonGroupSection() {
  // Must match the id of an item, or no button would be the selected one.
  const [selectedId, setSelectedId] = useState('all');
  // The map step gives each item a handler that stores its own id. The last item is the disabled
  // one, so slice(0, 3) further down leaves it out of the equal shares.
  const items = [
    { id: 'all', label: 'همه', tooltip: 'همه‌ی دوره‌ها، رایگان و پولی' },
    { id: 'free', label: 'رایگان', leftIcon: 'Gift' as const, tooltip: 'بدون هزینه' },
    { id: 'paid', label: 'غیر رایگان' },
    { id: 'off', label: 'غیرفعال', disabled: true },
  ].map((item) => ({ ...item, onClick: () => setSelectedId(item.id) }));

  return (
    <>
      {VARIANTS.map((variant) => (
        <Specimens key={variant} title={`${variant}: press long for a hint`} isColumn>
          {SIZES.map((size) => (
            <ButtonGroup
              key={size}
              rtl
              size={size}
              variant={variant}
              items={items}
              selectedId={selectedId}
            />
          ))}
        </Specimens>
      ))}
      <Specimens title="equal shares; icons" isColumn>
        <ButtonGroup
          rtl
          variant="outline"
          items={items.slice(0, 3)}
          selectedId={selectedId}
          style={{ alignSelf: 'stretch' }}
          itemStyle={{ flex: 1 }}
        />
        <ButtonGroup
          variant="neutral"
          selectedId="bold"
          items={[
            { id: 'bold', type: 'icon', icon: 'Boldtype', tooltip: 'درشت' },
            { id: 'italic', type: 'icon', icon: 'Italic', tooltip: 'کج' },
          ]}
        />
      </Specimens>
    </>
  );
}
