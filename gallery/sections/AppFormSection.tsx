/*
 * Shows the form widgets, from text fields and checkboxes to selects, searches and filter rows, in
 * their filled, disabled, failing and loading states. Many of them are tied to a few shared pieces
 * of state, so a change in one appears at once in the others. Nothing is checked or sent.
 */
import { AppInput } from 'design-system';
import { useState } from 'react';
import { ExploreSearchInput } from '#/widgets/ExploreSearchInput';
import { FilterOptionsItem } from '#/widgets/FilterOptionsItem';
import { MobileField } from '#/widgets/MobileField';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { AppCheckBox } from '#/widgets/older-kit/AppCheckBox';
import { Icon } from '#/widgets/older-kit/Icon';
import { Input } from '#/widgets/older-kit/Input';
import { Select } from '#/widgets/older-kit/Select';
import { SearchInput } from '#/widgets/SearchInput';
import { Specimens } from '../Specimens';

/**
 * Ids count from 1, so the first title has 1 and the sixth has 6, and 0 stays free to mean that
 * nothing is chosen.
 */
const DEGREES = ['کاردانی', 'کارشناسی', 'کارشناسی ارشد', 'دکترا', 'دکترای ۲', 'دیپلم'].map(
  (title, index) => ({ id: index + 1, title }),
);

export function AppFormSection() {
  // Shared by the outlined name field and the flat search field of the first group.
  const [name, setName] = useState('');
  // Shared by the three sizes of `SearchInput` and by `ExploreSearchInput`. The latter's back
  // button and the first `FilterOptionsItem` empty it for all four.
  const [query, setQuery] = useState('پایتون');
  // One value behind the checkbox, the filter's switch and the checkbox inside the last filter, so
  // changing any of them moves all three.
  const [isChecked, setIsChecked] = useState(true);
  // No entry of `DEGREES` has the id 0, so the first `Select` begins without a choice.
  const [degree, setDegree] = useState(0);
  // Kept just as `MobileField` reports it; nothing here changes its digits or its form.
  const [mobile, setMobile] = useState('09121234567');
  const [coupon, setCoupon] = useState('OFF20');
  // Value and handler are spread together, so a field that gets them is fully controlled by this
  // section.
  const owned = { value: name, onChangeText: setName };
  // `AppInput` and the older `Input` get the same code and the same handler, so what either of
  // them makes of typed text can be seen in the other.
  const code = { isCode: true, value: coupon, onChangeText: setCoupon };

  // Fields with `defaultValue` keep their own text after the start, while the disabled one with a
  // fixed `value` has no handler and stays as it is. `errorMessage` also carries the good news
  // about the coupon, where `successStatus` is set. The second `Select` gets neither data nor a
  // handler and has its drop-down turned off.
  return (
    <>
      <Specimens title="Input" isColumn>
        <Input mode="outlined" placeholder="نام و نام خانوادگی" label="نام" {...owned} />
        <Input mode="outlined" placeholder="شماره موبایل" iconRight="phone" forcePersianNumbers />
        <Input mode="flat" placeholder="جستجوی دوره" iconRight="magnifying-glass" {...owned} />
        <Input
          mode="outlined"
          placeholder="رمز عبور"
          secureTextEntry
          defaultValue="12345678"
          iconLeft="lock"
          iconRight="key"
          errorMessage="رمز عبور درست نیست"
        />
        <Input
          mode="outlined"
          placeholder="کد تخفیف"
          defaultValue="OFF20"
          suffixComponent={<Icon name="circle-check" type="solid" />}
          errorMessage="کد تخفیف اعمال شد"
          successStatus
        />
        <Input
          mode="outlined"
          placeholder="کد تخفیف یا کارت هدیه خود را اینجا بنویسید و دکمه را بزنید"
          suffixComponent={<AppButton title="اعمال کد تخفیف" size="small" />}
        />
        <Input mode="outlined" placeholder="غیرفعال و خالی" disabled />
        <Input mode="outlined" placeholder="غیرفعال" disabled value="متن" />
        <Input mode="text-area" placeholder="پیام خود را بنویسید" />
      </Specimens>
      <Specimens title="fields that read what is typed" isColumn>
        <MobileField label="موبایل" value={mobile} onChangeText={setMobile} />
        <AppInput label="کد هدیه" {...code} />
        <Input mode="outlined" label="کد معرف" {...code} />
      </Specimens>
      <Specimens title="AppCheckBox">
        <AppCheckBox title="گواهینامه" checked={isChecked} onChange={setIsChecked} />
        <AppCheckBox title="غیرفعال" disabled />
      </Specimens>
      <Specimens title="Select" isColumn>
        <Select
          label="اولویت"
          placeholder="انتخاب کنید"
          data={DEGREES}
          onChange={setDegree}
          value={degree}
        />
        <Select
          label="رشته"
          placeholder="یک دکمه"
          errorMessage="رشته را انتخاب کنید"
          dropDownVisible={false}
        />
      </Specimens>
      <Specimens title="SearchInput" isColumn>
        {(['sm', 'md', 'lg'] as const).map((size) => (
          <SearchInput
            key={size}
            size={size}
            placeholder="جستجو"
            value={query}
            onChangeText={setQuery}
          />
        ))}
        <SearchInput placeholder="جستجو" loading />
      </Specimens>
      <Specimens title="ExploreSearchInput" isColumn>
        <ExploreSearchInput
          placeholder="جستجوی آموزش"
          value={query}
          onChangeText={setQuery}
          onBackPress={() => setQuery('')}
        />
      </Specimens>
      <Specimens title="FilterOptionsItem" isColumn>
        <FilterOptionsItem title="موضوعات مرتبط" onPress={() => setQuery('')} />
        <FilterOptionsItem
          title="فقط با وای‌فای"
          iconName="Video"
          type="switch"
          switchValue={isChecked}
          onChangeSwitchValue={setIsChecked}
        />
        <FilterOptionsItem title="کیفیت ویدئو" iconName="Video" defaultState={false}>
          <AppCheckBox title="۷۲۰" checked={isChecked} onChange={setIsChecked} />
        </FilterOptionsItem>
      </Specimens>
    </>
  );
}
