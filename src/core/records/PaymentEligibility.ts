/** Whether an amount may be paid by instalments, and what the choice says. */
export interface PaymentEligibility {
  eligible?: boolean;
  title_message?: string;
  description?: string;
}
