import { readFile } from 'node:fs/promises';
import path from 'node:path';
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { sendPicture } from '../../pictures/sendPicture';
import { at } from '../../wardrobe/accessories/pen';
import { drawFigure } from '../../wardrobe/drawFigure';
import { SVG_HEADERS } from '../app/pictures';
import { inSampleSize } from '../catalogue/sampleProducts';
import { forSignedIn, signedIn } from '../customers/sessions';
import { subscriptionOf } from '../plans/plans';
import { refitFirstTote } from './firstTote';
import * as pages from './questionPages';

const SHAPE_DRAWINGS = path.join(__dirname, '../../../assets/images/shapes');
const FINISHED_QUESTION_ID = 1000;

/** Each step is one page or several. */
function toDocument(steps: (object | object[])[]) {
  const records = Object.fromEntries(
    steps.map((step, place) => [
      `question${place + 1}`,
      { false: place + 1, pages: [step].flat() },
    ]),
  );
  return JSON.stringify({ question_keys: Object.keys(records), ...records });
}

const { habit, wish, bodyType, size, defect, neverWorn, occasion, dailyDressUp } = pages;
const aboutHerClothes = [bodyType, size, defect, neverWorn, occasion];

// The app draws a subscriber's fourth step from the persona pages.
const forSubscribers = toDocument([
  pages.basicInfo,
  habit,
  wish,
  [],
  ...aboutHerClothes,
  dailyDressUp,
]);
const forOthers = toDocument([
  habit,
  wish,
  pages.looks,
  ...aboutHerClothes,
  pages.personalInformation,
  dailyDressUp,
]);

type Filters = Answer<'CustomerProductFilters'> & { onboarding_clothing_categories?: string[] };

export const onboardingQuestions: Area = {
  resolvers: {
    Query: {
      subscriber_onboarding_questions(_root, _args, request) {
        const customer = signedIn(request);
        return customer && subscriptionOf(customer) ? forSubscribers : forOthers;
      },
    },
    Mutation: {
      CreateCustomerOnboardingAttributes: forSignedIn(
        (
          customer,
          { input: { answers } }: { input: { answers: Answer<'CustomerAttribute'>[] } },
        ) => {
          const answered = answers.map(({ question_id }) => question_id);
          const kept = customer.customer_onboarding_attributes?.filter(
            ({ question_id }) => !answered.includes(question_id),
          );
          customer.customer_onboarding_attributes = [...(kept ?? []), ...answers];
          if (answered.includes(FINISHED_QUESTION_ID))
            customer.finished_onboarding_questions_v2 = 'ALL';
          return { success: true, errors: [] };
        },
      ),
      UpdateCustomerProductFilters: forSignedIn(
        (customer, { input }: { input: { filters: Filters } }) => {
          const { onboarding_clothing_categories: clothing_category_values, ...lists } =
            input.filters;
          customer.customer_product_filters = { ...customer.customer_product_filters, ...lists };
          if (clothing_category_values) {
            customer.customer_product_and_category_filter = {
              customer_category_filters: {
                clothing_category_values,
                accessory_category_values: [],
              },
            };
          }
          refitFirstTote(customer);
          return { errors: null };
        },
      ),
    },
  },

  routes(service) {
    service.get(pages.FIGURE_PATH, async (_request, reply) =>
      sendPicture(reply, 276, () => {
        const wearing = ['147', '129'].map((id) => inSampleSize(id).product.design);
        return { width: 86, height: 291, content: at(-57, 0, drawFigure({ wearing, look: 0 })) };
      }),
    );

    // The same figures as in the app's own screens about her shape.
    service.get<{ Params: { name: string } }>(
      `${pages.SHAPES_PATH}/:name(^[a-z_]+).svg`,
      async ({ params }, reply) => {
        const drawing = await readFile(path.join(SHAPE_DRAWINGS, `${params.name}.svg`)).catch(
          () => null,
        );
        return drawing ? reply.headers(SVG_HEADERS).send(drawing) : reply.code(404).send();
      },
    );
  },
};
