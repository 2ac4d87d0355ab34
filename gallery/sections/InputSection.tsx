/*
 * Shows text inputs by size, then with messages, disabled and read-only states, buttons, units and
 * alignment, as a textarea, and inside a sheet. The first group is controlled by shared state;
 * most of the later inputs keep their own text, starting from a default value or from nothing.
 */
import { AppBottomSheet, AppButton, AppInput } from 'design-system';
import { useState } from 'react';
import { Specimens } from '../Specimens';

/**
 * Mapped three times: for the full set of labels and icons, for the inputs with a button, and for
 * the textareas.
 */
const SIZES = ['lg', 'md', 'sm'] as const;

export function InputSection() {
  // One value for all three sizes, so a number typed into one appears in the others and can be
  // compared at once.
  const [text, setText] = useState('');
  // The sheet stays in the tree and is shown through this flag. The button sets it, and a press on
  // the backdrop or back clears it.
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  return (
    <>
      <Specimens title="size" isColumn>
        {SIZES.map((size) => (
          <AppInput
            key={size}
            size={size}
            label="شماره موبایل"
            isRequired
            labelIcon="DangerCircle"
            iconLeft="Call"
            iconRight="Profile"
            placeholder="09121234567"
            helpText="کد ورود به این شماره می‌رسد"
            value={text}
            onChangeText={setText}
          />
        ))}
      </Specimens>
      <Specimens title="messages, disabled, read-only" isColumn>
        <AppInput
          defaultValue="0912"
          errorMessage="شماره موبایل را کامل وارد کنید"
          messageIcon="DangerCircle"
          helpText="11 رقم"
        />
        <AppInput defaultValue="sale30" successMessage="تخفیف اعمال شد" messageIcon="Checkcircle" />
        <AppInput label="نام" isRequired placeholder="نام" disabled helpText="قابل تغییر نیست" />
        <AppInput defaultValue="مریم" disabled errorMessage="hidden" />
        <AppInput label="کد ملی" value="0012345679" readOnly />
      </Specimens>
      <Specimens title="button, unit, alignment, Latin digits" isColumn>
        {SIZES.map((size) => (
          <AppInput
            key={size}
            size={size}
            placeholder="کد تخفیف"
            buttonProps={{ title: 'اعمال', appearance: 'text' }}
          />
        ))}
        <AppInput defaultValue="250,000" unit="تومان" />
        <AppInput defaultValue="mina@mail.ir 12" textAlign="left" forcePersianNumbers={false} />
        <AppInput placeholder="رمز عبور" textAlign="left" secureTextEntry iconRight="Hide" />
      </Specimens>
      <Specimens title="textarea" isColumn>
        {SIZES.map((size) => (
          <AppInput
            key={size}
            variant="textarea"
            size={size}
            label="دیدگاه"
            placeholder="نظر خود را درباره‌ی این دوره بنویسید"
          />
        ))}
      </Specimens>
      <Specimens title="in a sheet">
        <AppButton title="سوال تازه" onPress={() => setIsSheetOpen(true)} />
      </Specimens>
      <AppBottomSheet
        title="سوال تازه"
        visible={isSheetOpen}
        onDropBackPress={() => setIsSheetOpen(false)}
      >
        <AppInput variant="textarea" size="lg" placeholder="متن سوال" />
      </AppBottomSheet>
    </>
  );
}
