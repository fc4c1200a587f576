/*
 * Keeps a persona of portrait answers for each customer and derives her portrait, her style list
 * and her closet from it. New answers come in through the mutation, are merged into the persona
 * and also update the sizes and marital status in her style profile. For a visitor who is not
 * signed in nothing is stored: the result comes from the answers sent along with the request.
 */
import { DRESS_SIZES, TOP_SIZES_ABBR } from '@/stores/style/clothingSizes';
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { seedFlag } from '../../core/World';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { signedIn } from '../customers/sessions';
import { chosenOn, type PortraitResult, personaPages, stylesIn } from './personaPages';
import { pickPersonalCloset } from './pickPersonalCloset';

const portraitSeed = seedFlag('portrait', ['known', 'none']);

const AGE_PAGE = 2;
const SIZE_PAGE = 5;

const SAMPLE_ANSWERS = [3, 2].map((id) => ({ portrait_question_id: 1, portrait_option_id: id }));

interface Persona {
  answers: PortraitResult[];
  /** How often her portrait was drawn anew from the same answers. */
  edition: number;
}

/**
 * Freshly registered customers start without answers, and so does everybody under the seed none;
 * the others share the one SAMPLE_ANSWERS array.
 */
const personaOf = customerRecords(
  ({ kind }, world): Persona => ({
    edition: 0,
    answers: kind === 'registered' || portraitSeed.of(world) === 'none' ? [] : SAMPLE_ANSWERS,
  }),
);

/** They replace her earlier answers to the same questions. */
export function savePortraitAnswers(customer: Customer, answers: readonly PortraitResult[]) {
  const persona = personaOf(customer);
  const answered = answers.map(({ portrait_question_id }) => portrait_question_id);
  // Drops every old answer to a question that is answered again, even if it had several. Old
  // options 3 and 2 of question 1 both give way to a single new option for that question.
  const kept = persona.answers.filter((old) => !answered.includes(old.portrait_question_id));
  // Assigns a new array rather than pushing, because the old one may be the shared SAMPLE_ANSWERS.
  persona.answers = [...kept, ...answers];

  // Both sizes stand on one page, told apart by place: 0 for the top, 1 for the dress. Only the
  // new answers are read, so a size not answered this time is undefined and the profile keeps its
  // earlier value.
  const [top, dress] = [0, 1].map((place) => chosenOn(SIZE_PAGE, answers, place)[0]?.content);
  const isSingle = chosenOn(AGE_PAGE, answers, 1)[0]?.content === '未婚';
  const { style } = customer;
  customer.style = {
    ...style,
    // Of a married customer the profile also wants to know whether she has children.
    ...(isSingle && { marital_status: 'unmarried', mom: false }),
    top_size: TOP_SIZES_ABBR.find(({ name }) => name === top)?.type ?? style?.top_size,
    dress_size: DRESS_SIZES.find(({ name }) => name === dress)?.type ?? style?.dress_size,
  };
}

export function renewPortrait(customer: Customer) {
  personaOf(customer).edition += 1;
}

/**
 * The edition changes the id but not the name: style 3 has id 3 at edition 0 and 103 after one
 * renewal. Answers without a style fall back to id 9, and no answers at all give null.
 */
function portraitFor({ answers, edition }: Persona): Answer<'Portrait'> | null {
  if (answers.length === 0) return null;
  const [style] = stylesIn(answers);
  const { id, content } = style ?? { id: '9', content: '百变风格' };
  return { id: String(Number(id) + 100 * edition), name: content };
}

type Answers = PortraitResult[] | null;

export const portraits: Area = {
  flags: [portraitSeed],

  resolvers: {
    Query: {
      portrait_pages_v2: () => personaPages,
      // For a signed-in customer the stored answers count and the argument is ignored, even if she
      // has none stored.
      portrait_closet_v1(_root, { portrait_answers }: { portrait_answers?: Answers }, request) {
        const customer = signedIn(request);
        return pickPersonalCloset(
          customer ? personaOf(customer).answers : (portrait_answers ?? []),
        );
      },
    },
    Customer: {
      portrait: (customer: Customer) => portraitFor(personaOf(customer)),
      customer_portrait_styles: (customer: Customer) =>
        chosenOn(1, personaOf(customer).answers).map(({ id }) => ({
          portrait_option_id: Number(id),
        })),
    },
    Mutation: {
      CreatePortraitResults(_root, { input }: { input: { answers?: Answers } }, request) {
        const customer = signedIn(request);
        const answers = input.answers ?? [];
        if (answers.length === 0) return { errors: ['请先回答问题'] };
        if (customer) savePortraitAnswers(customer, answers);
        // Must come after saving, so that the portrait rests on the merged answers. A visitor's is
        // drawn from the input alone, at edition 0.
        const portrait = portraitFor(customer ? personaOf(customer) : { answers, edition: 0 });
        return { portrait, customer, analysis_events: [], errors: [] };
      },
    },
  },
};
