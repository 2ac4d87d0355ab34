/*
 * Wraps a screen so that it is drawn only when the parameters it needs are there; otherwise an
 * error placeholder stands in, with a back header of its own if the route has none.
 */
import { useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { t } from '#/texts/t';
import { AppHeader } from '#/widgets/AppHeader';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { ConnectionErrorPicture } from '#/widgets/pictures/ConnectionErrorPicture';

/** Banners and notifications open any page, perhaps without what it is about. */
export const requireParams = (
  names: readonly string[],
  Screen: ComponentType,
  hasHeader: boolean,
): ComponentType =>
  function RequiringScreen(props) {
    const params = new Map(Object.entries(useRoute().params ?? {}));
    // The test is for truth, so 0 or an empty text counts as missing; with no `names` the screen
    // is always drawn.
    if (names.every((name) => params.get(name))) return <Screen {...props} />;
    return (
      <>
        {!hasHeader && <AppHeader back />}
        <PagePlaceholder image={<ConnectionErrorPicture />} title={t('errors.unexpectedError')} />
      </>
    );
  };
