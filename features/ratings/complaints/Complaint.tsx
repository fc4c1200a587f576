/*
 * Gathers the choices for a tote's garments and the other feedback, sends them in one mutation and
 * then leads on to the result. A successful send sets the filed state, asks about the free service
 * if the answer wants it, and queries the result for showResult. Any change to the content clears
 * the filed state, so that the next send goes to the service again.
 */
import compact from 'lodash/compact';
import sortBy from 'lodash/sortBy';
import { makeObservable, observable } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { totesChanged } from '@/common/events/facts';
import { isDoneInTote } from '@/common/loaders/isDoneInTote';
import type { Sender } from '@/common/requests/Sender';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Maybe } from '@/stores/records';
import type { FeedbackResult } from '../records';
import type { ServiceComplaintChoice } from './ComplaintDraft';

/** All that she complains of in one tote, and its way to the service's result. */
export class Complaint {
  /** By the id of the tote's garment. */
  readonly choices = observable.map<number, ServiceComplaintChoice>([], { deep: false });
  otherFeedback: string;
  /** Set while the service holds the complaint as it stands. Says what the result waits for. */
  private filed: { asksAboutFreeService: boolean; resolves?: boolean } | null = null;

  constructor(
    private readonly tote: Pick<CurrentTote, 'id'> & Partial<CurrentTote>,
    private readonly sender: Sender,
    private readonly showResult: (result: Maybe<FeedbackResult>) => void,
  ) {
    this.otherFeedback = tote.other_product_feedback ?? '';
    // With observable.ref the very object that send creates is kept, not an observable copy. What
    // goOn writes into it is therefore still there when a later send reads this.filed.
    makeObservable<this, 'filed'>(this, { otherFeedback: observable, filed: observable.ref });
  }

  /**
   * Text that the tote had from the start doesn't count as content, only a difference from it.
   */
  get hasContent(): boolean {
    return this.choices.size > 0 || this.otherFeedback !== (this.tote.other_product_feedback ?? '');
  }

  get isFiled(): boolean {
    return !!this.filed;
  }

  saveChoice(id: number, choice: ServiceComplaintChoice) {
    this.choices.set(id, choice);
    this.filed = null;
  }

  /**
   * Confirming the same text leaves a filed complaint filed.
   */
  saveOtherFeedback(text: string) {
    if (text !== this.otherFeedback) this.filed = null;
    this.otherFeedback = text;
  }

  toInput() {
    // The ids are numbers, so 9 comes before 10 whatever the order of saving.
    const feedbacks = sortBy([...this.choices], ([id]) => id).map(
      ([id, { issues, photos, description }]) => {
        // Photos without an address are dropped. Spreading false or an empty text below adds no
        // key, so empty fields are left out.
        const addresses = compact(photos.map(({ upload_url }) => upload_url));
        return {
          tote_product_id: id,
          quality_issues: [...issues],
          ...(addresses.length > 0 && { quality_photo_urls: addresses }),
          ...(description && { question_description: description }),
        };
      },
    );
    return { tote_id: this.tote.id, other_product_feedback: this.otherFeedback, feedbacks };
  }

  /** After a step that fails her next tap takes up from there. */
  send() {
    // The service holds this content already, so only the question or the result is left to do.
    if (this.filed) return this.goOn(this.filed);
    const filed = { asksAboutFreeService: false };
    this.sender.mutate(
      SERVICE_TYPES.rating.MUTATION_CREATE_SERVICE_FEEDBACK,
      { input: this.toInput() },
      {
        // When the answer is lost, the tote shows whether the complaint arrived. The question flag
        // then stays false.
        isDone: () => isDoneInTote(this.tote.id, (tote) => this.isKnown(tote)),
        onAnswer({ CreateServiceFeedback: answer }) {
          filed.asksAboutFreeService = !!answer?.show_free_service_question;
        },
        onDone: () => {
          this.filed = filed;
          totesChanged();
          // On a closed sender the complaint still counts as filed, but no question or result
          // appears.
          if (this.sender.isOpen) this.goOn(filed);
        },
      },
    );
  }

  /** Only garments without a complaint can get one. */
  private isKnown({ other_product_feedback, tote_products }: CurrentTote) {
    // Without the garment list neither yes nor no could be justified.
    if (!tote_products) throw 'No record';
    return (
      (other_product_feedback ?? '') === this.otherFeedback &&
      tote_products.every(
        ({ id, service_feedback }) => service_feedback || !this.choices.has(Number(id)),
      )
    );
  }

  private goOn(filed: NonNullable<Complaint['filed']>) {
    // Undefined means not asked yet, while false is a real answer. The answer is stored before
    // going on, so a repeated send after a failed query doesn't ask again.
    if (filed.asksAboutFreeService && filed.resolves === undefined) {
      return askAboutFreeService((resolves) => {
        filed.resolves = resolves;
        this.goOn(filed);
      });
    }
    const variables = { tote_id: Number(this.tote.id), resolve_tote_issue: filed.resolves };
    this.sender.query(SERVICE_TYPES.rating.QUERY_RATINGS_FEEDBACK_RESULT, variables, {
      onAnswer: ({ feedback_result }) => this.sender.isOpen && this.showResult(feedback_result),
    });
  }
}

function askAboutFreeService(onAnswer: (resolves: boolean) => void) {
  const { currentCustomerStore, modalStore } = rootStores;
  // With no count, or a count of 0, the clause on extra slots is left out of the message.
  const slots =
    currentCustomerStore.subscription?.subscription_type?.free_service_type?.clothing_count;
  modalStore.show(
    <CustomAlertView
      message={`开通「raz」${slots ? `每次可多选${slots}个衣位` : ''}\n是否能解决你本次所遇到的商品问题？`}
      cancel={{ title: '无法解决', type: 'highLight', onClick: () => onAnswer(false) }}
      other={[{ title: '可以解决', type: 'highLight', onClick: () => onAnswer(true) }]}
    />,
  );
}
