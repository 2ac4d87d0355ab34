import { AppButton, AppText } from 'design-system';
import { useState } from 'react';
import { showNetworkErrorMessage, showSuccessMessage, showUndoToast } from '#/core/messages';
import { SorvModal } from '#/widgets/SorvModal';
import { BottomSheetHeader } from '#/widgets/sheets/BottomSheetHeader';
import { BottomSheetLayout } from '#/widgets/sheets/BottomSheetLayout';
import { ConfirmationSheet } from '#/widgets/sheets/ConfirmationSheet';
import { DataPickerSheet } from '#/widgets/sheets/DataPickerSheet';
import { EditableSheet } from '#/widgets/sheets/EditableSheet';
import { OptionsSheet } from '#/widgets/sheets/OptionsSheet';
import { Specimens } from '../Specimens';

const SORTS = [
  { id: 'newest', title: 'جدیدترین' },
  { id: 'most_sold', title: 'پرفروش‌ترین' },
  { id: 'most_viewed', title: 'پربازدیدترین' },
];

const NAMES = ['layout', 'picker', 'options', 'editable', 'modal'] as const;

export function AppSheetsSection() {
  const [open, setOpen] = useState<(typeof NAMES)[number]>();
  const [isConfirming, setIsConfirming] = useState(false);
  const [sort, setSort] = useState('newest');
  const close = () => setOpen(undefined);

  return (
    <>
      <Specimens title="sheets and modal">
        {NAMES.map((name) => (
          <AppButton key={name} title={name} onPress={() => setOpen(name)} />
        ))}
      </Specimens>
      <Specimens title="toasts">
        <ToastButtons />
      </Specimens>

      <BottomSheetLayout visible={open === 'layout'} onDropBackPress={close}>
        <BottomSheetHeader title="به‌روزرسانی" icon="rotate" iconType="duotone" onClose={close} />
        <AppText>نسخه جدید با امکانات تازه آماده است.</AppText>
        <ToastButtons />
      </BottomSheetLayout>

      <DataPickerSheet
        visible={open === 'picker'}
        title="مرتب‌سازی بر اساس"
        icon="Swap"
        data={SORTS}
        value={sort}
        onChange={(id) => {
          setSort(id);
          close();
        }}
        onClose={close}
      />

      <OptionsSheet
        visible={open === 'options'}
        title="گزینه‌ها"
        onClose={close}
        options={[
          { key: 'edit', label: 'ویرایش یادداشت', icon: 'Edit', onPress: close },
          { key: 'plain', label: 'رفتن به صفحه آموزش', onPress: close },
          {
            key: 'delete',
            label: 'حذف یادداشت',
            icon: 'Delete',
            destructive: true,
            onPress: () => {
              close();
              setTimeout(() => setIsConfirming(true), 400);
            },
          },
        ]}
      />

      <ConfirmationSheet
        visible={isConfirming}
        title="حذف یادداشت"
        description="آیا از حذف این یادداشت مطمئن هستید؟"
        acceptButton={{ title: 'بله، حذف شود', onPress: () => setIsConfirming(false) }}
        rejectButton={{ title: 'انصراف', onPress: () => setIsConfirming(false) }}
      />

      <EditableSheet
        visible={open === 'editable'}
        editTitle="ویرایش سؤال"
        removeTitle="حذف سؤال"
        removeDescription="آیا از حذف این سؤال مطمئن هستید؟"
        acceptTitle="حذف سؤال"
        rejectTitle="انصراف"
        onEditAction={close}
        onCloseSheet={close}
      />

      <SorvModal visible={open === 'modal'} animationType="slide" onRequestClose={close}>
        <Specimens title="SorvModal">
          <ToastButtons />
          <AppButton title="close" variant="neutral" onPress={close} />
        </Specimens>
      </SorvModal>
    </>
  );
}

function ToastButtons() {
  return (
    <>
      <AppButton
        title="undo"
        onPress={() =>
          showUndoToast({
            message: 'آموزش از پوشه حذف شد.',
            actionLabel: 'بازگرداندن',
            onUndo: () => void showSuccessMessage('بازگردانده شد.'),
          })
        }
      />
      <AppButton title="warning" onPress={() => showNetworkErrorMessage()} />
    </>
  );
}
