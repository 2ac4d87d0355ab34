/*
 * Tries the design system's bottom sheet with a plain question, long content, an input and a full
 * modal layer. These four share one value from useSheets, so one of them shows at a time. A
 * further sheet has its own flag and can therefore open above the plain sheet or the modal, and
 * both of those also offer a snack message.
 */
import { AppBottomSheet, AppButton, AppInput, AppText, showSnack } from 'design-system';
import { ModalLayer } from 'design-system/foundation';
import { useState } from 'react';
import { useSheets } from '#/widgets/sheets/useSheets';
import { Specimens } from '../Specimens';

/**
 * Forty lines give the long sheet plenty to scroll. The number in each line makes it unique, which
 * matters because the line is also the React key.
 */
const LINES = Array.from({ length: 40 }, (_, index) => `درس ${index + 1}: مقدمه‌ای بر موضوع`);

export function BottomSheetSection() {
  const { sheet, open, close } = useSheets<'plain' | 'long' | 'input' | 'modal'>();
  // Kept apart from `sheet`, since opening this one by name would replace the name of the sheet
  // beneath it and so hide that sheet.
  const [isSecondOpen, setIsSecondOpen] = useState(false);
  // Lives in the section and not in the sheet, so typed text survives closing and reopening. The
  // button list below has its own `name`, which hides this one inside that callback.
  const [name, setName] = useState('');

  return (
    <Specimens title="AppBottomSheet, ModalLayer">
      {(['plain', 'long', 'input', 'modal'] as const).map((name) => (
        <AppButton key={name} title={name} onPress={() => open(name)} />
      ))}

      <AppBottomSheet
        visible={sheet === 'plain'}
        onDropBackPress={() => close('plain')}
        title="حذف از علاقه‌مندی‌ها"
        rightIcon={{ name: 'Heartlike', color: 'danger' }}
        actionButtons={{
          primary: { title: 'پیام', size: 'lg', onPress: () => showSnack('بالای همه چیز') },
          secondary: {
            title: 'برگه دوم',
            size: 'lg',
            appearance: 'outline',
            // Leaves `sheet` at 'plain', so the first sheet stays visible under the second.
            onPress: () => setIsSecondOpen(true),
          },
        }}
      >
        <AppText>آیا از حذف این دوره مطمئن هستید؟</AppText>
      </AppBottomSheet>

      <AppBottomSheet visible={isSecondOpen} onDropBackPress={() => setIsSecondOpen(false)}>
        <AppText>برگه دوم، بدون سربرگ</AppText>
      </AppBottomSheet>

      <AppBottomSheet
        visible={sheet === 'long'}
        onDropBackPress={() => close('long')}
        snapPoint="95%"
        showCloseButton
      >
        {LINES.map((line) => (
          <AppText key={line}>{line}</AppText>
        ))}
      </AppBottomSheet>

      <AppBottomSheet
        visible={sheet === 'input'}
        onDropBackPress={() => close('input')}
        title="ویرایش نام"
      >
        <AppInput
          label="نام"
          placeholder="نام خود را بنویسید"
          value={name}
          onChangeText={setName}
        />
      </AppBottomSheet>

      <ModalLayer
        visible={sheet === 'modal'}
        animationType="slide"
        onRequestClose={() => close('modal')}
        style={{ justifyContent: 'center', gap: 16, padding: 16, backgroundColor: '#3064c0' }}
      >
        <AppButton title="پیام" variant="neutral" onPress={() => showSnack('بالای همه چیز')} />
        <AppButton title="برگه" variant="neutral" onPress={() => setIsSecondOpen(true)} />
        <AppButton title="بستن" variant="neutral" onPress={() => close('modal')} />
      </ModalLayer>
    </Specimens>
  );
}
