import { settings } from '#/platform/settings';
import { HttpService } from './HttpService';

/** The course platform. */
export const http = new HttpService(settings.BASE_URL ?? '');

/** Tells which amounts may be paid by instalments. */
export const paymentService = new HttpService(settings.PAYMENT_SERVICE_URL ?? '');
