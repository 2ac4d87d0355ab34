import { IS_CAFEBAZAAR, IS_MYKET } from '#/core/http/editions';

const STORE_PACKAGE = 'org.sorvenda.cafebazaar';

/** Where this edition's newest build is had. */
export const storeLink = IS_CAFEBAZAAR
  ? `https://cafebazaar.ir/app/${STORE_PACKAGE}`
  : IS_MYKET
    ? `myket://details?id=${STORE_PACKAGE}`
    : 'https://play.google.com/store/apps/details?id=org.sorvenda.app';
