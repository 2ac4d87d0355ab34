/*
 * Lists the support screens by route name, each with a loader and the text key of its header
 * title. Every loader is a dynamic import, so a screen's module is asked for only when its loader
 * is called.
 */
import type { Routes } from '#/core/navigation/RouteTable';

/**
 * With satisfies the table is checked against Routes but keeps its own exact keys and values as
 * its type.
 */
export const supportRoutes = {
  ContactUs: {
    load: () => import('./contact/ContactUsScreen'),
    header: { titleKey: 'profile.contactUs' },
  },
  SendMessage: {
    load: () => import('./contact/SendMessageScreen'),
    header: { titleKey: 'profile.sendMessage' },
  },
  CommonQuestions: {
    load: () => import('./faq/CommonQuestionsScreen'),
    header: { titleKey: 'profile.questions' },
  },
  Support: {
    load: () => import('./tickets/SupportScreen'),
    isPersonal: true,
    header: { titleKey: 'profile.support' },
  },
  SupportRequest: {
    load: () => import('./new-request/SupportRequestScreen'),
    isPersonal: true,
    header: { titleKey: 'profile.supportRequest' },
  },
  SupportRequestDetails: {
    // The screen reads requestId from its route parameters to find the thread.
    load: () => import('./thread/SupportRequestDetailsScreen'),
    isPersonal: true,
    needs: ['requestId'],
    header: { titleKey: 'profile.requestDetails' },
  },
} satisfies Routes;
