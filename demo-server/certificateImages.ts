/*
 * Serves a certificate as a JPEG picture, without asking for a sign-in. The id leads to the
 * certificate, which leads to the course and the holder's profile; their texts are drawn and the
 * drawing is then converted.
 */
import { Hono } from 'hono';
import sharp from 'sharp';
import { accountWith } from './accounts';
import { findProduct } from './data/products';
import { drawCertificate } from './drawings/drawCertificate';
import { englishTitleOf, findCertificate } from './exams';
import { profileOf } from './profiles';

/** Whoever has a certificate's address may see it, as an employer does. */
export const certificateImages = new Hono().get('/:id', async (context) => {
  const certificate = findCertificate(context.req.param('id'));
  const product = findProduct(certificate?.productId);
  // Both are needed, as the picture names the course; a certificate whose course is gone is not
  // found either.
  if (!certificate || !product) return context.notFound();

  const { id, accountId } = certificate;
  const profile = profileOf(accountWith(accountId));
  // English needs lang=en exactly, and anything else gives Persian. Missing names become empty, or
  // the word undefined would be printed.
  const drawing = await drawCertificate(
    context.req.query('lang') === 'en'
      ? {
          heading: 'Certificate of Completion',
          name: `${profile.first_name_en ?? ''} ${profile.last_name_en ?? ''}`,
          lines: ['This certifies that', 'has completed the course and passed its exam'],
          course: englishTitleOf(product),
          id,
        }
      : {
          heading: 'گواهینامه پایان دوره',
          name: `${profile.first_name ?? ''} ${profile.last_name ?? ''}`,
          lines: ['گواهی می‌شود', 'این دوره را به پایان رسانده و در آزمون آن پذیرفته شده است'],
          course: product.title,
          id,
        },
  );
  const image = await sharp(Buffer.from(drawing)).jpeg({ quality: 88 }).toBuffer();
  return context.body(new Uint8Array(image), 200, {
    'Content-Type': 'image/jpeg',
  });
});
