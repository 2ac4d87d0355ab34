/*
 * Types the parameters of the routes, with one map for each navigator, so that a page's name and
 * its parameters are checked together wherever it is opened. RootParams nests the sign-in, tab and
 * category maps, and AnyParams lays them side by side, so that a Destination can name an inner
 * screen directly. These are types alone and check nothing at run time: what a link brings has
 * only gone through the parsers in linkTable.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { AppUpdateInfo } from '#/core/records/AppUpdateInfo';
import type { Category } from '#/core/records/Category';
import type { Course } from '#/core/records/Course';
import type { CourseStep, LessonStep } from '#/core/records/CourseStep';
import type { ExamFullResult } from '#/core/records/ExamFullResult';
import type { ExploreParams } from '#/core/records/ExploreParams';
import type { Question } from '#/core/records/Question';
import type { EducationEntry } from '#/core/records/UserProfile';

/** A product's id is a number from the app's own cards and a text from a link. */
type ProductId = number | string;

export type SignInParams = {
  Login: { subscriptionPlanId?: number } | undefined;
  /**
   * Without `| undefined` the record itself must be given, though each of its fields is optional:
   * a Destination of ['OtpVerification', {}] compiles, and one with the name alone doesn't.
   */
  OtpVerification: {
    mobile?: string;
    remain_time?: number;
    subscriptionPlanId?: number;
    username?: string;
    limitDeviceMode?: boolean;
    otpCells?: number;
  };
  ForgotPass: undefined;
  RecoveryPassword: { email?: string; isExpired?: boolean } | undefined;
  LoginWithUserPass: { subscriptionPlanId?: number } | undefined;
  NewPassword: { email?: string; token?: string; isExpired?: boolean } | undefined;
};

export type CategoryParams = {
  CategoryList: undefined;
  CategorySub: { parent: Category };
};

export type TabParams = {
  Profile: undefined;
  MyCourses: { inOfflineMode?: boolean } | undefined;
  Cart: undefined;
  Categories: NavigatorScreenParams<CategoryParams> | undefined;
  Home: undefined;
};

/**
 * A name that is in none of these maps is refused by Destination, AppRoute and ScreenProps, which
 * take their names from AnyParams.
 */
export type RootParams = {
  Splash: undefined;
  AuthStack: NavigatorScreenParams<SignInParams> | undefined;
  MainStack: NavigatorScreenParams<TabParams> | undefined;
  AccountInfo: undefined;
  ProfileMore: undefined;
  Explore: ExploreParams | undefined;
  /**
   * Bears the same name as a tab; AnyParams leaves the tab's entry out and takes this one.
   */
  Categories: NavigatorScreenParams<CategoryParams> | undefined;
  UniversityMajors: undefined;
  ChangePasswordScreen: undefined;
  Interests: undefined;
  PersonalInfo: undefined;
  Products: { listType: 'recent' | 'suggested' };
  Education: undefined;
  AddOrEditEducation: { educationItem?: EducationEntry } | undefined;
  Folder: { id: number; title: string; showCreatedToast?: boolean };
  AddCoursesToFolder: { folderId: number; folderTitle: string };
  Support: undefined;
  SupportRequest: undefined;
  OrdersHistory: undefined;
  OrderDetails: { orderId: number };
  SupportRequestDetails: { requestId: number };
  Favorite: undefined;
  Wallet: undefined;
  WalletCharge: undefined;
  WalletChargeStatus: { order_id?: number; status?: string };
  ContactUs: undefined;
  SendMessage: undefined;
  CommonQuestions: undefined;
  /**
   * Compare these ids as texts, as isSamePage does: 7 from a card and '7' from a link are the same
   * course.
   */
  ProductInfo: { productId: ProductId };
  ProductAccess: {
    productId: ProductId;
    /** The lesson to open with. */
    videoLesson?: { step: LessonStep; autoPlay?: boolean };
  };
  Image: { images: (string | { attachment?: string; url?: string })[] };
  Comments: { productId: ProductId; productRate?: number; course?: Course; isOwn?: boolean };
  Questions: { productId: ProductId };
  SingleQuestion: { question: Question; productId: ProductId };
  Payment: undefined;
  /**
   * A link to `orders` fills this too: order_id and id pass through Number and may be NaN, and
   * planTitle is dropped. Its status has no parser and comes as a text, so 'false' from a link is
   * truthy.
   */
  PaymentStatus: {
    id?: number;
    order_id?: number;
    status?: string | boolean;
    type?: string;
    transaction_id?: string;
    planTitle?: string;
  };
  AboutCourse: { course: Course };
  AttachedFiles: { course: Course };
  Notes: { course: Course };
  TextLesson: { course: Course; step: CourseStep };
  Festival: { festivalId: string };
  Instructor: { instructorId: string };
  FreeCourse: { slug: string };
  DownloadManagement: undefined;
  MyDownloads: undefined;
  DownloadedLessons: { productId: ProductId; courseTitle: string };
  Promotion: { slug: string };
  Program: { slug: string };
  HowToLearn: { slug: string };
  Exam: { examId: number; examTitle: string; course: Course; step: CourseStep };
  ReviewExam: { examId: number; course: Course; step: CourseStep };
  ReviewQuestion: { questionIndex: number; resultData: ExamFullResult };
  Certificate: { certId: number | string };
  CertificateList: undefined;
  Subscription: undefined;
  SubscriptionPrivacyPolicy: undefined;
  SubscriptionCheckout: { planId: number };
  ForceUpdate: { appUpdate: AppUpdateInfo };
};

/** Every route that a screen can stand under, whichever navigator holds it. */
export type AnyParams = RootParams & Omit<TabParams, 'Categories'> & SignInParams & CategoryParams;

declare global {
  namespace ReactNavigation {
    // Merges RootParams into the library's global interface, from which `useNavigation` takes its
    // types when it is called without a type argument.
    interface RootParamList extends RootParams {}
  }
}
