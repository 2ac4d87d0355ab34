import { useState } from 'react';
import { t } from '#/texts/t';
import { ExploreSearchInput } from '#/widgets/ExploreSearchInput';
import type { IconName } from '#/widgets/older-kit/Icon';
import { BottomSheetHeader } from '#/widgets/older-kit/sheets/BottomSheetHeader';
import { BottomSheetLayout } from '#/widgets/older-kit/sheets/BottomSheetLayout';
import { DataPicker, type PickerItem } from '#/widgets/sheets/DataPicker';

interface SearchableDropDownProps {
  visible: boolean;
  title: string;
  icon: IconName;
  data: readonly PickerItem<string>[];
  value?: string;
  onSelect: (id: string) => void;
  onClose: () => void;
}

/** One choice of many, found by a part of its title. */
export function SearchableDropDown({
  visible,
  title,
  icon,
  data,
  value,
  onSelect,
  onClose,
}: SearchableDropDownProps) {
  const [text, setText] = useState('');
  return (
    <BottomSheetLayout
      visible={visible}
      snapPoint="50%"
      keyboardShouldPersistTaps="handled"
      onDropBackPress={onClose}
    >
      <BottomSheetHeader title={title} icon={icon} />
      <ExploreSearchInput
        inSheet
        value={text}
        placeholder={t('profile.educationSearch')}
        onChangeText={setText}
        onBackPress={onClose}
      />
      <DataPicker
        data={data.filter((item) => item.title.includes(text))}
        value={value}
        onChange={onSelect}
      />
    </BottomSheetLayout>
  );
}
