/*
 * Shows the older kit's `AppButton` in its variants, colours, sizes and with things at its sides,
 * and then `AppBadge`. Both also get a title too long for a narrow screen, which shows how they
 * deal with the lack of room.
 */
import { Spinner } from 'design-system';
import { AppBadge } from '#/widgets/older-kit/AppBadge';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { Specimens } from '../Specimens';

/**
 * Each variant's group draws these five enabled, the same five disabled and one button in
 * progress: 11 buttons, 33 in the three groups.
 */
const COLORS = ['primary', 'secondary', 'tertiary', 'success', 'error'] as const;

/**
 * The enabled and the disabled buttons use the same keys without a clash, since React compares
 * keys only within one array and each `map` makes its own.
 */
export function AppButtonSection() {
  return (
    <>
      {(['fill', 'outline', 'text'] as const).map((variant) => (
        <Specimens key={variant} title={variant}>
          {COLORS.map((color) => (
            <AppButton key={color} title="ثبت 12 نظر" {...{ color, variant }} />
          ))}
          {COLORS.map((color) => (
            <AppButton key={color} title="غیرفعال" {...{ color, variant }} disabled />
          ))}
          <AppButton title="در حال ثبت" variant={variant} inProgress />
        </Specimens>
      ))}
      <Specimens title="size, width, icons" isColumn>
        <AppButton title="خرید دوره" size="large" width="full" iconRight="cart-circle-plus" />
        <AppButton title="ویرایش" iconLeft="chevron-left" iconRight="pen" variant="outline" />
        <AppButton
          title="همراه اجزای کناری"
          leftComponent={() => <Spinner />}
          rightComponent={() => <Spinner />}
        />
        <AppButton title="عنوانی که بسیار بلندتر از عرض یک گوشی کوچک است و در یک سطر جا نمی‌شود" />
      </Specimens>
      <Specimens title="AppBadge">
        <AppBadge title="برنامه‌نویسی 12" />
        <AppBadge title="کوچک" size="sm" iconRight="xmark" onPress={() => {}} />
        <AppBadge title="بزرگ" size="lg" iconLeft="star" />
        <AppBadge title="چهارگوش" variant="Square" size="sm" color="red01" textColor="red07" />
        <AppBadge title="با خط" color="transparent" colorBorder="zinc04" textColor="zinc07" />
        <AppBadge
          title="آموزش پروژه‌محور طراحی و توسعه وب‌سایت‌های فروشگاهی پیشرفته با پایتون"
          iconRight="xmark"
        />
      </Specimens>
    </>
  );
}
