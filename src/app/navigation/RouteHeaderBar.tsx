import type { StackHeaderProps } from '@react-navigation/stack';
import { Pressable } from 'react-native';
import type { RouteHeader } from '#/core/navigation/RouteTable';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { AppHeader } from '#/widgets/AppHeader';
import { Icon } from '#/widgets/older-kit/Icon';

type Props = Pick<StackHeaderProps, 'options' | 'back'> & { header: RouteHeader };

/** A route's header; a screen that sets `headerTitle` itself has the last word on the title. */
export function RouteHeaderBar({ header, options, back }: Props) {
  const { goBack } = useAppNavigation();
  const { titleKey, textAlign, hasCloseButton } = header;
  const title = typeof options.headerTitle === 'string' ? options.headerTitle : t(titleKey);
  return (
    <AppHeader
      back={Boolean(back) && !hasCloseButton}
      options={{ headerTitle: title }}
      textAlign={textAlign}
      rightComponent={
        hasCloseButton
          ? () => (
              <Pressable
                role="button"
                aria-label={t('common.close')}
                hitSlop={8}
                style={{ margin: 8 }}
                onPress={goBack}
              >
                <Icon name="xmark" size={16} />
              </Pressable>
            )
          : undefined
      }
    />
  );
}
