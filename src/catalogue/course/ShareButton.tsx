import { IconButton } from 'design-system';
import { type ComponentProps, useRef } from 'react';
import type { Product } from '#/core/records/Product';
import { WEBSITE_HOST } from '#/core/websiteHost';
import { shareText } from '#/platform/share';
import { t } from '#/texts/t';

const PAUSE = 1000;

interface ShareButtonProps {
  product: Pick<Product, 'sku' | 'slug'>;
  buttonProps?: Partial<ComponentProps<typeof IconButton>>;
}

/** Hands on a course's address on the web site. */
export function ShareButton({ product: { sku, slug }, buttonProps }: ShareButtonProps) {
  const sharedAt = useRef(-Infinity);

  const share = () => {
    // The sheet takes a moment to open, and a second press would open another one.
    if (performance.now() - sharedAt.current < PAUSE) return;
    sharedAt.current = performance.now();
    shareText(`https://${WEBSITE_HOST}/${sku || `courses/${slug}`}`).catch(() => {});
  };

  return (
    <IconButton
      icon="Share1"
      accessibilityLabel={t('certificate.share')}
      onPress={share}
      {...buttonProps}
    />
  );
}
