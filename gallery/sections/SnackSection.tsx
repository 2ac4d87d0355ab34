import { AppButton, hideSnack, showSnack } from 'design-system';
import { Specimens } from '../Specimens';

const VARIANTS = ['default', 'info', 'success', 'error', 'warning', 'primary'] as const;

export function SnackSection() {
  return (
    <>
      <Specimens title="variant">
        {VARIANTS.map((variant) => (
          <AppButton
            key={variant}
            title={variant}
            appearance="outline"
            onPress={() => showSnack({ text: 'دوره به سبد خرید شما اضافه شد.', variant })}
          />
        ))}
      </Specimens>
      <Specimens title="options">
        <AppButton
          title="action"
          onPress={() =>
            showSnack({
              text: 'یادداشت حذف شد.',
              icon: 'Delete',
              buttonLabel: 'بازگردانی',
              actionButtonLeftIcon: 'Undo',
              onButtonPress: hideSnack,
              hideCloseIcon: false,
            })
          }
        />
        <AppButton
          title="top, no time-out"
          onPress={() =>
            showSnack({
              text: 'این پیام بلند تا وقتی بسته نشود می‌ماند و در چند خط نوشته می‌شود.',
              position: 'top',
              timeout: 0,
              variant: 'success',
            })
          }
        />
        <AppButton title="hideSnack" appearance="text" onPress={hideSnack} />
      </Specimens>
    </>
  );
}
