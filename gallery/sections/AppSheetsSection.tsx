/*
 * Shows the app's sheets, its modal and its toasts behind buttons. One value from useSheets names
 * the current sheet, and a sheet is visible while that value equals its own name, so two of them
 * cannot show at once. The buttons open by name, and the callbacks of each sheet close by that
 * same name. The confirmation has no button here: the delete row of the options sheet leads to it.
 */
import { AppButton, AppText } from 'design-system';
import { useState } from 'react';
import { showNetworkErrorMessage, showSuccessMessage, showUndoToast } from '#/core/messages';
import { BottomSheetHeader } from '#/widgets/older-kit/sheets/BottomSheetHeader';
import { BottomSheetLayout } from '#/widgets/older-kit/sheets/BottomSheetLayout';
import { EditableSheet } from '#/widgets/older-kit/sheets/EditableSheet';
import { SorvModal } from '#/widgets/SorvModal';
import { ConfirmationSheet } from '#/widgets/sheets/ConfirmationSheet';
import { DataPickerSheet } from '#/widgets/sheets/DataPickerSheet';
import { OptionsSheet } from '#/widgets/sheets/OptionsSheet';
import { useSheets } from '#/widgets/sheets/useSheets';
import { Specimens } from '../Specimens';

/**
 * The ids are what the picker hands to onChange and what the sort state holds; the titles are for
 * reading.
 */
const SORTS = [
  { id: 'newest', title: 'جدیدترین' },
  { id: 'most_sold', title: 'پرفروش‌ترین' },
  { id: 'most_viewed', title: 'پربازدیدترین' },
];

/**
 * Serves both as the list of buttons and, through `as const`, as the source of the sheet name
 * type. A name added here gets a button at once, but nothing appears until some sheet compares
 * `sheet` with it.
 */
const NAMES = ['layout', 'picker', 'options', 'editable', 'modal'] as const;

export function AppSheetsSection() {
  // 'confirmation' is added to the type alone and kept out of NAMES, so that no opening button is
  // drawn for it.
  const { sheet, open, close, goOnWith } = useSheets<(typeof NAMES)[number] | 'confirmation'>();
  // Must start as one of the SORTS ids, as the picker receives it as its current value.
  const [sort, setSort] = useState('newest');

  return (
    <>
      <Specimens title="sheets and modal">
        {NAMES.map((name) => (
          <AppButton key={name} title={name} onPress={() => open(name)} />
        ))}
      </Specimens>
      <Specimens title="toasts">
        <ToastButtons />
      </Specimens>

      <BottomSheetLayout visible={sheet === 'layout'} onDropBackPress={() => close('layout')}>
        <BottomSheetHeader
          title="به‌روزرسانی"
          icon="rotate"
          iconType="duotone"
          onClose={() => close('layout')}
        />
        <AppText>نسخه جدید با امکانات تازه آماده است.</AppText>
        <ToastButtons />
      </BottomSheetLayout>

      <DataPickerSheet
        visible={sheet === 'picker'}
        title="مرتب‌سازی بر اساس"
        icon="Swap"
        data={SORTS}
        value={sort}
        onChange={(id) => {
          // The choice is stored outside the picker, so after choosing 'most_sold' the next
          // opening receives 'most_sold' as its value.
          setSort(id);
          close('picker');
        }}
        onClose={() => close('picker')}
      />

      <OptionsSheet
        visible={sheet === 'options'}
        title="گزینه‌ها"
        onClose={() => close('options')}
        options={[
          { key: 'edit', label: 'ویرایش یادداشت', icon: 'Edit', onPress: () => close('options') },
          { key: 'plain', label: 'رفتن به صفحه آموزش', onPress: () => close('options') },
          {
            key: 'delete',
            label: 'حذف یادداشت',
            icon: 'Delete',
            destructive: true,
            // The other rows end with close('options'); this one names the sheet that should
            // follow.
            onPress: () => goOnWith('confirmation'),
          },
        ]}
      />

      <ConfirmationSheet
        visible={sheet === 'confirmation'}
        title="حذف یادداشت"
        description="آیا از حذف این یادداشت مطمئن هستید؟"
        acceptButton={{ title: 'بله، حذف شود', onPress: () => close('confirmation') }}
        rejectButton={{ title: 'انصراف', onPress: () => close('confirmation') }}
      />

      <EditableSheet
        visible={sheet === 'editable'}
        editTitle="ویرایش سؤال"
        removeTitle="حذف سؤال"
        removeDescription="آیا از حذف این سؤال مطمئن هستید؟"
        acceptTitle="حذف سؤال"
        rejectTitle="انصراف"
        onEditAction={() => close('editable')}
        onCloseSheet={() => close('editable')}
      />

      <SorvModal
        visible={sheet === 'modal'}
        animationType="slide"
        onRequestClose={() => close('modal')}
      >
        <Specimens title="SorvModal">
          <ToastButtons />
          <AppButton title="close" variant="neutral" onPress={() => close('modal')} />
        </Specimens>
      </SorvModal>
    </>
  );
}

/**
 * Drawn on the page, inside the layout sheet and inside the modal, so that the same toasts can be
 * tried from all three places.
 */
function ToastButtons() {
  return (
    <>
      <AppButton
        title="undo"
        onPress={() =>
          showUndoToast({
            message: 'آموزش از پوشه حذف شد.',
            actionLabel: 'بازگرداندن',
            // `void` drops whatever the call returns, so the undo callback itself gives back
            // nothing.
            onUndo: () => void showSuccessMessage('بازگردانده شد.'),
          })
        }
      />
      <AppButton title="warning" onPress={() => showNetworkErrorMessage()} />
    </>
  );
}
