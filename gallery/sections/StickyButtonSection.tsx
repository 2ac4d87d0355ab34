import { StickyButton } from 'design-system';
import { Specimens } from '../Specimens';

export function StickyButtonSection() {
  return (
    <>
      <Specimens title="price, old price, discount" isColumn>
        <StickyButton
          badge={{ label: '30٪' }}
          subtitle="1,200,000"
          subtitleTextStyle={{ textDecorationLine: 'line-through' }}
          title="840,000"
          titleIcon={{ name: 'TomanDemibold' }}
          description="تا پایان جشنواره"
          descriptionIcon={{ name: 'TimeCircle', size: 16 }}
          primaryButton={{ title: 'ثبت‌نام در دوره' }}
        />
      </Specimens>
      <Specimens title="one button; two buttons; both blocks" isColumn>
        <StickyButton primaryButton={{ title: 'ادامه‌ی یادگیری' }} />
        <StickyButton primaryButton={{ title: 'تایید' }} secondaryButton={{ title: 'انصراف' }} />
        <StickyButton
          subtitle="مبلغ قابل پرداخت"
          title="840,000"
          titleIcon={{ name: 'TomanDemibold' }}
          primaryButton={{ title: 'پرداخت' }}
          secondaryButton={{ title: 'بازگشت' }}
        />
      </Specimens>
    </>
  );
}
