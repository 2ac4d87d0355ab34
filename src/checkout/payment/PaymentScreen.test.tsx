/*
 * Runs the whole payment screen, with its real providers and hooks, against a faked fetch, and
 * checks what is shown and what is sent to the pay address. The variables below are the server's
 * state: a test sets them before it opens the screen, and may change them before a press to play
 * an order that changed meanwhile. Time is faked, so a press must be followed by settling before
 * anything is read.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'design-system';
import { CartProvider } from '#/cart/CartProvider';
import { AuthContext, initialState } from '#/core/auth/useAuth';
import type { CheckoutFinancial } from '#/core/records/CheckoutDetail';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { PaymentScreen } from './PaymentScreen';

// Sheets and modals open only where they can be measured.
jest.mock('design-system', () => ({
  ...jest.requireActual('design-system'),
  AppBottomSheet: () => null,
}));
jest.mock('#/sign-in/terms/TermsModal', () => ({ TermsModal: () => null }));

/**
 * Read anew at each request, so a new value reaches the screen only with its next load of the
 * checkout. No default is set: a test has to assign it before it opens the screen.
 */
let financial: CheckoutFinancial;
/** Nothing when the answer is lost. */
let payment: object | undefined;
/**
 * An empty list means that nothing is left to pay for; null means that the server does not say
 * which courses are in the order.
 */
let products: object[] | null;
/** What was sent, by address. */
let sent: Record<string, Record<string, unknown>>;
globalThis.fetch = jest.fn(async (input, init) => {
  const address = String(input);
  // Keeps only the last body for an address. An address without an entry was never sent a body,
  // which is how the tests prove that no payment went out.
  if (init?.body) sent[address] = JSON.parse(String(init.body));
  // A rejected fetch, not an error status: the request may have reached the server, but nobody
  // learns the outcome.
  if (address === 'v1/checkout/pay' && !payment) throw new TypeError('Failed to fetch');
  // Built per call, so that it holds the current values. The one order in the history is numbered
  // 6 and contains courses 1, 2 and 3.
  const replies: Record<string, object | undefined> = {
    'v1/checkout': { data: { user: { is_mobile_optional: true }, financial, products } },
    'v2/order/user/history?page=1&limit=5&direction=desc': {
      data: { orders: [{ id: 6, status: 'pay', products: [{ id: 1 }, { id: 2 }, { id: 3 }] }] },
    },
    'payment/check-eligibility': { data: { eligible: true } },
    'v1/checkout/pay': payment,
  };
  // An address without a reply gets an empty object with status 200, so side requests do not fail.
  return new Response(JSON.stringify(replies[address] ?? {}));
});

/**
 * Stands in for the navigator; the last test reads from it where the screen wanted to go.
 */
const dispatch = jest.fn();
const navigation = {
  dispatch,
  isFocused: () => true,
  addListener: () => () => {},
} as Partial<NavigationProp<ParamListBase>> as NavigationProp<ParamListBase>;

/**
 * Moves the fake clock by 50 ms and lets pending promises run, inside act, so that React has drawn
 * the result.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(50));

/**
 * Opens the screen as a logged-in user and waits for the first answers. The server variables must
 * be set before this.
 */
async function open() {
  render(
    <NavigationContext value={navigation}>
      <RequestCacheProvider>
        <AuthContext value={{ ...initialState, isLoggedIn: true }}>
          <CartProvider>
            <ThemeProvider theme="light">
              <PaymentScreen />
            </ThemeProvider>
          </CartProvider>
        </AuthContext>
      </RequestCacheProvider>
    </NavigationContext>,
  );
  await settle();
}

const press = async (role: 'button' | 'switch' | 'radio', name: string | RegExp) => {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
};
/**
 * Flips the switch rather than turning it on. The wallet is in use from the start when it has
 * credit, so the first press turns it off.
 */
const useWallet = () => press('switch', 'استفاده از اعتبار کیف پول');
/**
 * The button has another title when nothing is left to pay; the pattern accepts both.
 */
const pay = () => press('button', /^تأیید و پرداخت$|یادگیری$/);

/**
 * Texts that are not listed here are skipped. The first label includes the number of courses, so
 * it only matches orders of two, as set before each test.
 */
const LABELS: Record<string, string> = {
  'مبلغ کل آموزش‌ها (2)': 'price',
  'تخفیف جشنواره': 'campaign',
  'کد تخفیف': 'coupon',
  'مجموع تخفیف‌ها': 'discounts',
  'مبلغ قابل پرداخت': 'to pay',
};

/** The rows of the summary, then the footer: "price 500,000; to pay 400,000; to pay 400,000". */
const readAmounts = () =>
  screen
    .getAllByTestId('content')
    .map(({ props }) => [props.children].flat().find((part) => typeof part === 'string') ?? '')
    .flatMap((text, index, texts) => (LABELS[text] ? `${LABELS[text]} ${texts[index + 1]}` : []))
    .join('; ');

// Resets the answers that tests change, and forgets what was sent. By default the payment succeeds
// and the order has two courses.
beforeEach(() => {
  jest.useFakeTimers();
  sent = {};
  payment = { order_id: 7 };
  products = [{ id: 1 }, { id: 2 }];
});

/** The price, all discounts, the coupon's part of them, the wallet's credit. */
type Order = [number, number, number, number];

// The wallet pays min(price - discount, credit). With 500,000 - 100,000 and a credit of 200,000,
// 200,000 remain; with a credit of 600,000 nothing does. A campaign is the discount less the
// coupon, at least 0: for 50,000 - 80,000 only the coupon gets a row, yet the price still drops by
// just 50,000. "nobody" is an order whose discount exceeds its price, where the credit stays
// untouched.
test.each<[string, Order, 'wallet' | 'bank' | 'nobody', string]>([
  ['without a discount', [500_000, 0, 0, 0], 'bank', 'price 500,000; to pay 500,000'],
  [
    'partly from the wallet',
    [500_000, 100_000, 0, 200_000],
    'wallet',
    'price 500,000; campaign 100,000; to pay 200,000',
  ],
  [
    'past the wallet',
    [500_000, 100_000, 0, 200_000],
    'bank',
    'price 500,000; campaign 100,000; to pay 400,000',
  ],
  [
    'from the wallet alone',
    [500_000, 100_000, 0, 600_000],
    'wallet',
    'price 500,000; campaign 100,000; to pay رایگان',
  ],
  [
    'with a campaign and a coupon',
    [900_000, 300_000, 100_000, 0],
    'bank',
    'price 900,000; campaign 200,000; coupon 100,000; discounts 300,000; to pay 600,000',
  ],
  [
    'with a coupon that the discounts leave out',
    [500_000, 50_000, 80_000, 0],
    'bank',
    'price 500,000; coupon 80,000; to pay 450,000',
  ],
  [
    'with a discount above its price',
    [100_000, 150_000, 0, 200_000],
    'nobody',
    'price 100,000; campaign 150,000; to pay رایگان',
  ],
])('an order %s', async (_, [price, discount, coupon, balance], payer, shown) => {
  financial = {
    original_amount: price,
    order_discount: discount,
    coupon_amount: coupon,
    balance,
    total_balance: balance,
  };
  await open();
  // Where the bank is to pay although there is credit, the wallet has to be switched off first.
  if (payer === 'bank' && balance > 0) await useWallet();
  // The summary has a word for a free order where the footer writes 0, so the expected footer is
  // derived from the last amount.
  const toPay = shown.split('to pay ').at(-1);
  expect(readAmounts()).toBe(`${shown}; to pay ${toPay === 'رایگان' ? 0 : toPay}`);

  await pay();
  expect(sent['v1/checkout/pay']).toMatchObject({ use_credit: payer === 'wallet' });
});

// What counts is the rest after the wallet: 1,200,000 - 200,000 is exactly a million and
// qualifies, 1,199,999 - 200,000 falls one short.
test.each([
  ['a million', [1_000_000, 0], 1_000_000],
  ['one toman less', [999_999, 0], undefined],
  ['a million and what the wallet pays', [1_200_000, 200_000], 1_000_000],
  ['less than a million without the wallet', [1_199_999, 200_000], undefined],
])('instalments are asked for with %s to pay', async (_, [original_amount, balance], asked) => {
  financial = { original_amount, balance };
  await open();
  // Undefined also when no such request was sent, hence the optional access.
  expect(sent['payment/check-eligibility']?.amount).toBe(asked);
});

// Without the wallet 1,100,000 are left and instalments are possible. With it the rest is 900,000,
// below the million, so the lender must be dropped although it was chosen.
test('instalments end when the rest gets too small for them', async () => {
  financial = { original_amount: 1_100_000, balance: 200_000 };
  await open();
  await useWallet();
  await press('button', 'سایر روش‌های پرداخت');
  await press('radio', 'پرداخت اقساطی اسنپ‌پی');
  await pay();
  expect(sent['v1/checkout/pay']).toMatchObject({ use_credit: false, use_SnapPay: true });

  await useWallet();
  await pay();
  expect(sent['v1/checkout/pay']).toMatchObject({ use_credit: true, use_SnapPay: false });
});

// The refused payment reloads the checkout, which comes without a price and replaces the page by a
// retry. Both choices, no wallet and instalments, must outlive that.
test('whoever was chosen to pay still does when the price was away for a moment', async () => {
  const known = { original_amount: 2_000_000, balance: 200_000 };
  financial = known;
  await open();
  await useWallet();
  await press('button', 'سایر روش‌های پرداخت');
  await press('radio', 'پرداخت اقساطی اسنپ‌پی');
  payment = { status: false };
  financial = {};
  await pay();
  financial = known;
  await press('button', 'تلاش دوباره');
  // Forgets the refused attempt, so that the check below can only be met by the second payment.
  sent = {};
  await pay();
  expect(sent['v1/checkout/pay']).toMatchObject({ use_credit: false, use_SnapPay: true });
});

// The price falls from 500,000 to 300,000 between opening and paying; after the refusal both
// summary and footer have to show the new one.
test('a refused payment shows what the order costs by then', async () => {
  financial = { original_amount: 500_000 };
  await open();
  financial = { original_amount: 300_000 };
  payment = { status: false };
  await pay();
  expect(readAmounts()).toBe('price 300,000; to pay 300,000; to pay 300,000');
});

// Shown were 200,000 - 20,000 = 180,000; then the discount goes and the price is 200,000. The
// first press must send nothing and only show the new amounts, the second one pays. With a credit
// of 190,000 the wallet gives all of it and 10,000 remain.
test.each([
  ['when the wallet can pay it', 600_000, 'برداشت 200,000 از 600,000 تومان'],
  ['when the wallet no longer can', 190_000, 'برداشت 190,000 از 190,000 تومان'],
])('nobody pays more than was shown, also %s', async (_, balance, shown) => {
  const known = { original_amount: 200_000, balance, total_balance: balance };
  financial = { ...known, order_discount: 20_000 };
  await open();
  financial = known;
  await pay();
  expect(sent['v1/checkout/pay']).toBeUndefined();
  expect(screen.getByText(shown)).toBeTruthy();
  await pay();
  expect(sent['v1/checkout/pay']).toMatchObject({ use_credit: true });
});

test('what was paid elsewhere is not paid again, and leaves the cart, too', async () => {
  financial = { original_amount: 100_000, balance: 100_000 };
  await open();
  products = [];
  // Drops the calls made while opening, so that the request for the layout must come from the
  // press.
  jest.mocked(fetch).mockClear();
  await pay();
  expect(sent['v1/checkout/pay']).toBeUndefined();
  expect(fetch).toHaveBeenCalledWith('v1/layout', expect.anything());
});

// A missing price would count as 0 in the sums, and 0 reads as free. The screen has to offer a
// retry instead.
test('an order whose price is unknown is not given away', async () => {
  financial = {};
  await open();
  expect(screen.queryByText('رایگان')).toBeNull();
  expect(screen.getByText('تلاش دوباره')).toBeTruthy();
});

// Courses 1 and 2 are both in order 6, so that is the order paid for. Without a list of courses
// the payment still counts as a success, but no order number may be guessed.
test.each([
  ['is found by its courses', [{ id: 1 }, { id: 2 }], 6],
  ['of unknown courses is taken for no other', null, undefined],
])('an order whose answer was lost %s', async (_, ordered, id) => {
  financial = { original_amount: 100_000, balance: 100_000 };
  products = ordered;
  payment = undefined;
  await open();
  await pay();
  // The screen dispatches a function of the navigation state, not a finished action, so it is
  // called here with a minimal state to get at the parameters.
  const replace = dispatch.mock.lastCall?.[0];
  expect(replace({ key: 'stack' }).payload.params).toEqual({ status: 'success', id });
});
