import type { Routes } from '#/core/navigation/RouteTable';
import { forSignedIn } from '#/sign-in/forSignedIn';

export const supportRoutes = {
  ContactUs: {
    load: async () => (await import('./contact/ContactUsScreen')).ContactUsScreen,
    header: { titleKey: 'profile.contactUs' },
  },
  SendMessage: {
    load: async () => (await import('./contact/SendMessageScreen')).SendMessageScreen,
    header: { titleKey: 'profile.sendMessage' },
  },
  CommonQuestions: {
    load: async () => (await import('./faq/CommonQuestionsScreen')).CommonQuestionsScreen,
    header: { titleKey: 'profile.questions' },
  },
  Support: {
    load: async () => forSignedIn((await import('./tickets/SupportScreen')).SupportScreen),
    header: { titleKey: 'profile.support' },
  },
  SupportRequest: {
    load: async () =>
      forSignedIn((await import('./new-request/SupportRequestScreen')).SupportRequestScreen),
    header: { titleKey: 'profile.supportRequest' },
  },
  SupportRequestDetails: {
    load: async () =>
      forSignedIn(
        (await import('./thread/SupportRequestDetailsScreen')).SupportRequestDetailsScreen,
      ),
    needs: ['requestId'],
    header: { titleKey: 'profile.requestDetails' },
  },
} satisfies Routes;
