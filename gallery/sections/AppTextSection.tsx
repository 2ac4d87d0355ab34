/*
 * Draws the older kit's text in each typography variant, then with weights and Persian digits, and
 * lastly its icons in the default and solid types. The variants and icon names are read from the
 * kit's own data, so a new entry there appears here without an edit.
 */
import { AppText } from '#/widgets/older-kit/AppText';
import { Icon, type IconName } from '#/widgets/older-kit/Icon';
import codePoints from '#/widgets/older-kit/icon/codePoints.json';
import { typography } from '#/widgets/older-kit/theme/typography';
import { Specimens } from '../Specimens';

/**
 * The digit font sits beside the text styles in the same object. It is taken out so that it is not
 * drawn as a variant.
 */
const { persianDigitFontFamily, ...textStyles } = typography;
/**
 * Object.keys is typed as plain strings, hence the cast back to the known keys.
 */
const variants = Object.keys(textStyles) as (keyof typeof textStyles)[];
const iconNames = Object.keys(codePoints) as IconName[];

export function AppTextSection() {
  return (
    <>
      <Specimens title="variant" isColumn>
        {variants.map((variant) => (
          <AppText key={variant} variant={variant}>
            {`متن دوره 123 ${variant}`}
          </AppText>
        ))}
      </Specimens>
      <Specimens title="fontWeight, forcePersianNumbers" isColumn>
        <AppText fontWeight="700">متن پررنگ 123</AppText>
        <AppText forcePersianNumbers>متن با رقم فارسی 123</AppText>
        <AppText forcePersianNumbers fontWeight="bold">
          متن پررنگ با رقم فارسی 123
        </AppText>
        <AppText variant="Caption01Yekan" fontWeight={500} textAlign="center" color="primary">
          وسط‌چین
        </AppText>
      </Specimens>
      <Specimens title="Icon">
        {iconNames.map((name) => (
          <Icon key={name} name={name} />
        ))}
      </Specimens>
      <Specimens title="Icon, solid">
        {iconNames.map((name) => (
          <Icon key={name} name={name} type="solid" />
        ))}
      </Specimens>
    </>
  );
}
