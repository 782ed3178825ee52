import { html } from 'hono/html';
import { drawLogo, page } from '../document';
import { POSTS, type Post, TEXTS, type Text } from './texts';

const STYLE = `
  body { color: #494f6e; background: #fff; }
  header, main, footer { max-width: 680px; margin: 0 auto; padding: 0 24px; }
  header { padding-top: 20px; padding-bottom: 20px; }
  main { padding-bottom: 56px; }
  h1 { color: #0f1016; font-size: 32px; line-height: 1.2; letter-spacing: -0.02em; text-wrap: balance; }
  h2 { color: #0f1016; font-size: 20px; line-height: 1.3; margin: 36px 0 8px; }
  p + p { margin-top: 12px; }
  a { color: #283a97; }
  .eyebrow { color: #cf5127; font-weight: 600; font-size: 14px; margin: 12px 0 6px; }
  .lead { font-size: 18px; margin-top: 12px; }
  .cards { display: grid; grid-template-columns: minmax(0, 1fr); gap: 12px; margin-top: 28px; padding: 0; list-style: none; }
  .card { display: block; padding: 20px; border: 1px solid #e8e9ed; border-radius: 16px; text-decoration: none; color: inherit; }
  .card:hover, .card:focus-visible { border-color: #f15d2a; }
  .card strong { display: block; color: #0f1016; font-size: 18px; line-height: 1.35; overflow-wrap: anywhere; }
  .times { display: flex; flex-wrap: wrap; gap: 8px; margin-top: 12px; }
  button { font: inherit; font-weight: 600; color: #283a97; background: #e9ebf5; border: 0; border-radius: 100px; padding: 10px 18px; cursor: pointer; }
  button:hover, button:focus-visible { color: #fff; background: #283a97; }
  footer { padding-top: 24px; padding-bottom: 40px; font-size: 14px; border-top: 1px solid #e8e9ed; }
  footer a { margin-right: 20px; }
`;

type Markup = ReturnType<typeof html>;

/** `base` is the site's base path, which differs per environment. */
const frame = (base: string, title: string, body: Markup) =>
  page(
    `${title} | Parvel Money`,
    STYLE,
    html`<header><a href="${base}about">${drawLogo(28, '#0f1016')}</a></header>
      <main>${body}</main>
      <footer>
        <a href="${base}about">About</a><a href="${base}blog">Blog</a><a href="${base}contact">Contact</a
        ><a href="${base}terms-of-use">Terms</a>
      </footer>`,
  );

const textPage = (base: string, { title, lead, sections }: Text, eyebrow?: string) =>
  frame(
    base,
    title,
    html`${eyebrow && html`<p class="eyebrow">${eyebrow}</p>`}
      <h1>${title}</h1>
      <p class="lead">${lead}</p>
      ${sections.map(
        ({ heading, paragraphs }) =>
          html`<h2>${heading}</h2>${paragraphs.map((paragraph) => html`<p>${paragraph}</p>`)}`,
      )}`,
  );

const postPage = (base: string, post: Post) =>
  textPage(base, post, `${post.topic} · ${post.minutes} min read`);

const blogPage = (base: string) =>
  frame(
    base,
    'Blog',
    html`<h1>Blog</h1>
      <p class="lead">What to know before you invest, in a few minutes.</p>
      <ul class="cards">
        ${POSTS.map(
          ({ slug, title, topic, minutes }) =>
            html`<li><a class="card" href="${base}blog/${slug}">
              <strong>${title}</strong>${topic} · ${minutes} min read</a></li>`,
        )}
      </ul>`,
  );

const contactPage = (base: string) =>
  frame(
    base,
    'Contact us',
    html`<h1>Contact us</h1>
      <p class="lead">Monday to Saturday, 9:30 am to 6:30 pm. E-mails are answered within one working day.</p>
      <ul class="cards">
        <li><a class="card" href="mailto:support@parvelmoney.example">
          <strong>support@parvelmoney.example</strong>Write to us</a></li>
        <li><a class="card" href="tel:+912200000001"><strong>+91 22 0000 0001</strong>Call support</a></li>
        <li><a class="card" href="tel:+912200000002"><strong>+91 22 0000 0002</strong>Call support, second line</a></li>
        <li><a class="card" href="${base}talk-to-an-expert">
          <strong>Talk to an expert</strong>Book a free call about your investments</a></li>
      </ul>`,
  );

/** The next working days, formatted for display. */
function workingDays(count: number): string[] {
  const days: string[] = [];
  for (const day = new Date(); days.length < count; ) {
    day.setDate(day.getDate() + 1);
    if (day.getDay() === 0) continue;
    days.push(day.toLocaleDateString('en-IN', { weekday: 'long', day: 'numeric', month: 'long' }));
  }
  return days;
}

const TIMES = ['10:30 am', '12:00 noon', '3:00 pm', '5:30 pm'];

/** The form submits the chosen time as a query parameter. */
const expertPage = (base: string, chosen?: string) =>
  frame(
    base,
    'Talk to an expert',
    chosen
      ? html`<h1>Your call is booked</h1>
          <p class="lead">${chosen}. We will call you on the mobile number of your account.</p>`
      : html`<h1>Talk to an expert</h1>
          <p class="lead">Free, 15 minutes, in English or Hindi. Choose a time for our call.</p>
          <form>
            ${workingDays(3).map(
              (day) => html`<h2>${day}</h2>
                <div class="times">
                  ${TIMES.map((time) => html`<button name="time" value="${day}, ${time}">${time}</button>`)}
                </div>`,
            )}
          </form>`,
  );

export const missingPage = (base: string) =>
  frame(
    base,
    'Page not found',
    html`<h1>This page does not exist</h1>
      <p class="lead">It may have moved. <a href="${base}about">Go to the start page</a></p>`,
  );

/** The page at a path of the web site, if there is one. `time` comes from the booking form. */
export function findPage(base: string, path: string, time?: string): Markup | undefined {
  if (path === 'blog') return blogPage(base);
  if (path === 'contact') return contactPage(base);
  if (path === 'talk-to-an-expert') return expertPage(base, time);
  const post = POSTS.find(({ slug }) => path === `blog/${slug}`);
  if (post) return postPage(base, post);
  const text = TEXTS.find(({ slug }) => path === slug);
  return text && textPage(base, text);
}
