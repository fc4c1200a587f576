/*
 * Serves two small questionnaires as HTML pages, the popup picture that leads to one of them, and
 * the queries that tell the app when to show them. The toteQuiz flag decides whether and how
 * float_hover offers the tote questionnaire. MarkFloatHover puts the id into the customer's own
 * set, and from then on float_hover gives her null.
 */
import type { Area } from '../../core/Area';
import { ownAddress } from '../../core/ownAddress';
import { seedFlag } from '../../core/World';
import { layout } from '../../pages/layout';
import { drawPopup } from '../../pictures/drawPopup';
import { poster, SVG_HEADERS } from '../app/pictures';
import { customerRecords } from '../customers/customers';
import { forSignedIn } from '../customers/sessions';

const PICTURE_PATH = '/pictures/popups/tote_quiz.svg';

/** How the questionnaire about her totes shows itself. */
const toteQuiz = seedFlag('toteQuiz', [null, 'pop', 'float']);

/**
 * Ids of the popups each customer has already dismissed. A set, so marking the same one twice
 * changes nothing.
 */
const seenBy = customerRecords(() => new Set<string>());

function quizPage(question: string, answers: string[]) {
  // Holds single quotes only, since it is placed inside a double-quoted onclick attribute. All the
  // buttons post the same message, so the chosen answer isn't part of it.
  const finish = `window.postMessage(JSON.stringify({ type: 'quiz' }))`;
  const buttons = answers.map((answer) => `<button onclick="${finish}">${answer}</button>`);
  return layout(
    '一分钟小问卷',
    '你的想法，我们都会认真读',
    `<h2>${question}</h2><div class="chips">${buttons.join('')}</div>`,
  );
}

/**
 * Built once when the module loads; a request only sends the finished text.
 */
const PAGES = {
  '/quiz/totes': quizPage('最近的衣箱合你心意吗？', [
    '很喜欢',
    '还不错',
    '尺码不合适',
    '款式不喜欢',
  ]),
  '/quiz/renewal': quizPage('是什么让你暂时不续费？', [
    '最近穿得少',
    '价格偏高',
    '款式不够多',
    '过阵子再来',
  ]),
};

export const toteQuizzes: Area = {
  flags: [toteQuiz],

  resolvers: {
    Query: {
      float_hover: forSignedIn((customer, { slug }: { slug?: string }, world) => {
        const display_type = toteQuiz.of(world);
        // The '1' must equal the id returned below, because the app sends that id back to
        // MarkFloatHover.
        if (slug !== 'TOTE_QUIZ' || !display_type || seenBy(customer).has('1')) return null;
        return {
          id: '1',
          display_type,
          float_image: poster('问卷', 180),
          pop_image: ownAddress(PICTURE_PATH),
          url: ownAddress('/quiz/totes'),
        };
      }),
      quiz: (_root, { slug }: { slug?: string }) =>
        slug === 'QUIZSubscribeCancel' ? { id: '2', url: ownAddress('/quiz/renewal') } : null,
    },
    Mutation: {
      MarkFloatHover: forSignedIn((customer, { input }: { input: { id: string } }) => {
        seenBy(customer).add(input.id);
        return { success: true };
      }),
    },
  },

  routes(service) {
    for (const [path, page] of Object.entries(PAGES)) {
      service.get(path, async (_request, reply) =>
        reply.type('text/html; charset=utf-8').send(page),
      );
    }
    service.get(PICTURE_PATH, async (_request, reply) => {
      reply.headers(SVG_HEADERS);
      return drawPopup({
        scene: 'chat',
        title: '衣箱合心意吗',
        note: '花一分钟，告诉我们你的想法',
        button: '去填写',
      });
    });
  },
};
