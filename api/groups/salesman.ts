/*
 * Serves the salesman's pages: account, withdrawals, customers, orders, cash flow and crew. The
 * account query and the mutations that apply or withdraw share one account selection, so a
 * mutation's answer can replace the account held on screen. The lists are paged through `$page`
 * and `$per_page`, both optional, and none selects a total number of rows. Amounts need converting
 * before display: with money counted in fen, 12345 is 123.45 yuan.
 */
import { graphql } from '../graphql';
import { SALESMAN_ACCOUNT_FIELDS } from '../selections/SALESMAN_ACCOUNT_FIELDS';

/** The salesman programme counts money in fen. */
export const SALESMAN = graphql(`
  {
    salesman {
      ${SALESMAN_ACCOUNT_FIELDS}
    }
    web_page_url {
      salesman_withdraw_rule
      salesman_settle_rule
      salesman_detailed_rule
    }
  }
`);

/** Withdraws the whole balance. */
export const WITHDRAWAL = graphql(`
  mutation CreateSalesmanWithdraw($input: CreateSalesmanWithdrawInput!) {
    CreateSalesmanWithdraw(input: $input) {
      errors {
        error_code
        message
      }
      success
      salesman {
        ${SALESMAN_ACCOUNT_FIELDS}
      }
    }
  }
`);

/**
 * Applies with an empty input and no variables. Check `success` and `errors` before using the
 * returned `salesman`, which has the same fields as in the account query.
 */
export const MUTAITON_APPLY_FOR_SALESMAN = graphql(`
  mutation {
    CreateSalesmanRequest(input: {}) {
      errors {
        error_code
        message
      }
      success
      salesman {
        ${SALESMAN_ACCOUNT_FIELDS}
      }
    }
  }
`);

/**
 * Each row repeats the whole account under `salesman`, so a long page is heavy. `paid_at`,
 * `failed_at` and `failed_reason` describe how a withdrawal ended, beside its `state`.
 */
export const SALESMAN_WITHDRAWS = graphql(`
  query getSalesmanWithdraws($page: Int, $per_page: Int) {
    salesman_withdraws(page: $page, per_page: $per_page) {
      account
      admin_user_id
      amount
      channel
      created_at
      failed_at
      failed_reason
      fullname
      id
      paid_at
      salesman {
        ${SALESMAN_ACCOUNT_FIELDS}
      }
      salesman_id
      state
      updated_at
    }
  }
`);

/**
 * Leaving `$state` out drops the filter argument. The rows carry no customer id, only a masked
 * telephone, so they cannot serve to look a customer up elsewhere.
 */
export const SALESMAN_CUSTOMERS = graphql(`
  query getSalesmanCustomers($page: Int, $per_page: Int, $state: SalesmanCustomerStateFilter) {
    salesman_customers(state: $state, page: $page, per_page: $per_page) {
      customer {
        nickname
        avatar
        masked_telephone
      }
      expiration_text
      state
      events {
        detail
        created_at
      }
    }
  }
`);

/**
 * `sum` stands beside `orders` and comes from the server; do not replace it with a total of the
 * loaded rows, which are one page. Each order has two pairs of figures, `share_ratio` with
 * `commission` and `expected_share_ratio` with `expected_commission`, so a screen has to choose
 * the pair that suits the order's state.
 */
export const SALESMAN_ORDERS = graphql(`
  query getSalesmanOrders($state: SalesmanOrderState, $commission_type: CommissionType, $page: Int, $per_page: Int) {
    salesman_orders(
      state: $state
      commission_type: $commission_type
      page: $page
      per_page: $per_page
    ) {
      sum
      orders {
        customer {
          nickname
          masked_telephone
          avatar
        }
        child_salesman {
          other_customer {
            avatar
            nickname
            masked_telephone
          }
        }
        first_charge_paid_at
        renewed_at
        amount
        type_display_text
        settled_at
        share_ratio
        commission
        salesman_level_text
        type
        created_at
        first_tote_locked_at
        nth_renew_order
        subscription_type {
          internal_name
          interval
        }
        pending_state
        expected_share_ratio
        expected_commission
      }
    }
  }
`);

/**
 * Two fields are called `amount`: the outer one belongs to the cash flow, the inner one to the
 * order behind it. The order selection is close to that of the orders query but not equal: it
 * lacks `expected_commission` and the child salesman's avatar. A component shared by both lists
 * must cope without them.
 */
export const SALESMAN_CASH_FLOW = graphql(`
  query getSalesmanCashFlow($cash_flow_type: SalesmanCashFlowType, $commission_type: CommissionType, $page: Int, $per_page: Int) {
    salesman_cash_flows(
      cash_flow_type: $cash_flow_type
      commission_type: $commission_type
      page: $page
      per_page: $per_page
    ) {
      sum
      cash_flows {
        amount
        transaction_type
        salesman_order {
          customer {
            nickname
            masked_telephone
            avatar
          }
          child_salesman {
            other_customer {
              nickname
              masked_telephone
            }
          }
          first_charge_paid_at
          renewed_at
          amount
          type_display_text
          settled_at
          share_ratio
          commission
          salesman_level_text
          type
          created_at
          first_tote_locked_at
          nth_renew_order
          subscription_type {
            internal_name
            interval
          }
          pending_state
          expected_share_ratio
        }
      }
    }
  }
`);

/**
 * The tags bring their own text, border and background colours, so a new kind of label needs no
 * change in the client. No id is selected for a customer.
 */
export const SALESMAN_REGISTERED_CUSTOMERS = graphql(`
  query getRegisteredCustomers($page: Int, $per_page: Int) {
    salesman_registered_customers(page: $page, per_page: $per_page) {
      customer {
        avatar
        registered_at
        nickname
        display_trial_label
        label_tags {
          label_text
          label_border_color
          label_text_color
          label_background_color
        }
      }
    }
  }
`);

/**
 * `other_customer` is the crew member as a customer, under the same field name that the orders
 * query uses below `child_salesman`. `mentor_commission_sum` is money and needs the same
 * conversion as the other amounts.
 */
export const SALESMAN_CREW = graphql(`
  query getSalesmanCrew($page: Int, $per_page: Int) {
    salesman_crew(page: $page, per_page: $per_page) {
      other_customer {
        nickname
        masked_telephone
        avatar
      }
      joined_at
      state
      subscribed_customer_num
      mentor_commission_sum
    }
  }
`);

/** An ordinary customer enters her referrer's code. */
export const MUTATION_BIND_SALES_CODE = graphql(`
  mutation BindRecommendSalesCode($input: BindRecSalesCodeInput!) {
    BindRecSalesCode(input: $input) {
      success
      errors {
        error_code
        message
      }
      receive_coupon {
        banner_url
        referrer {
          nickname
        }
      }
      can_fill_sales_code
      customer_bind_salesman {
        id
        salesman {
          raw_sales_code
        }
      }
    }
  }
`);
