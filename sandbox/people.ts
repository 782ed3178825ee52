/*
 * Creates the people of a sandbox: a fixed set of demo users, and a blank customer for a number
 * that signs up. Every call builds new objects, so one sandbox can change its people without
 * affecting another. What sign-in responses reveal of a person is picked separately, field by
 * field.
 */
import { randomBytes } from 'node:crypto';

export interface Person {
  /**
   * 24 hexadecimal digits, in the seeds as well as for new customers, whose 12 random bytes give
   * two digits each.
   */
  userId: string;
  /** Digits only, with the country code. */
  phone: string;
  /**
   * Empty for a customer who has just signed up, as is `name`.
   */
  email: string;
  /**
   * The general referral programme finds a demo user's past friends by this exact name, so
   * renaming a seed there or here alone loses them.
   */
  name: string;
  userType: 'bonds' | 'fd' | 'stocks' | 'generic' | 'bullion';
  /** Whether the e-mail address is verified. */
  verified: boolean;
  /**
   * True for a new customer, who signs up with the number, while `verified` starts as false.
   */
  phoneVerified: boolean;
  hasCAN: boolean;
  /**
   * Not part of the sign-in response, see `userFields`.
   */
  residence: 'resident' | 'nonResident';
  /** KYC status when the sandbox starts. */
  kyc: 'NOT_STARTED' | 'IN_PROGRESS' | 'UNDER_REVIEW' | 'REJECTED' | 'SUCCESSFUL';
  /** Short description shown in the list of demo users. */
  story: string;
}

/**
 * The picked fields have no default and must be given. The others may be left out, and
 * `seedPeople` fills them in; it spreads the seed last, so a value given here wins over the
 * default.
 */
type Seed = Pick<Person, 'userId' | 'phone' | 'email' | 'name' | 'kyc' | 'story'> & Partial<Person>;

/**
 * The phone page lists the users in this order and shows the last ten digits of each number.
 */
const SEEDS: Seed[] = [
  {
    userId: '66f1a0c2e4b0a1d2c3e4f501',
    phone: '919000000001',
    email: 'ananya.iyer@mail.example',
    name: 'Ananya Iyer',
    kyc: 'NOT_STARTED',
    story: 'Signed up today, KYC still to do',
  },
  {
    userId: '66e2b7d1e4b0a1d2c3e4f502',
    phone: '919000000002',
    email: 'rohit.kulkarni@mail.example',
    name: 'Rohit Kulkarni',
    userType: 'fd',
    kyc: 'IN_PROGRESS',
    story: 'Half-way through KYC, came for fixed deposits',
  },
  {
    userId: '64a9c3e0e4b0a1d2c3e4f503',
    phone: '919000000003',
    email: 'meera.nair@mail.example',
    name: 'Meera Nair',
    hasCAN: true,
    kyc: 'SUCCESSFUL',
    story: 'Invests in every product',
  },
  {
    userId: '65c8d4f9e4b0a1d2c3e4f504',
    phone: '919000000004',
    email: 'arjun.mehta@mail.example',
    name: 'Arjun Mehta',
    residence: 'nonResident',
    kyc: 'SUCCESSFUL',
    story: 'Lives in Dubai, invests as an NRI',
  },
  {
    userId: '637b15a8e4b0a1d2c3e4f505',
    phone: '919000000005',
    email: 'kavya.rao@parvelmoney.example',
    name: 'Kavya Rao',
    kyc: 'SUCCESSFUL',
    story: 'Works here and sees the staff tools',
  },
  {
    userId: '65f0e1a2e4b0a1d2c3e4f506',
    phone: '919000000006',
    email: 'imran.sheikh@mail.example',
    name: 'Imran Sheikh',
    phoneVerified: false,
    kyc: 'NOT_STARTED',
    story: 'Has to confirm a mobile number',
  },
  {
    userId: '66d3f4a5e4b0a1d2c3e4f507',
    phone: '919000000007',
    email: 'sana.qureshi@mail.example',
    name: 'Sana Qureshi',
    userType: 'bonds',
    kyc: 'REJECTED',
    story: 'Bank statement was rejected, came for bonds',
  },
  {
    userId: '66c1e5b3e4b0a1d2c3e4f508',
    phone: '919000000008',
    email: 'tara.menon@mail.example',
    name: 'Tara Menon',
    userType: 'bonds',
    kyc: 'UNDER_REVIEW',
    story: 'Waits for the review of her KYC',
  },
  {
    userId: '65b2a7c4e4b0a1d2c3e4f509',
    phone: '919000000009',
    email: 'vikram.joshi@mail.example',
    name: 'Vikram Joshi',
    userType: 'bonds',
    kyc: 'SUCCESSFUL',
    story: 'Buys bonds, and has a bank transfer under way',
  },
];

/** The users that every sandbox starts with. */
export const seedPeople = (): Person[] =>
  SEEDS.map((seed) => ({
    userType: 'generic',
    verified: true,
    phoneVerified: true,
    hasCAN: false,
    residence: 'resident',
    ...seed,
  }));

/** A user who has just signed up with this number. */
export const newPerson = (phone: string): Person => ({
  userId: randomBytes(12).toString('hex'),
  phone,
  email: '',
  name: '',
  userType: 'generic',
  verified: false,
  phoneVerified: true,
  hasCAN: false,
  residence: 'resident',
  kyc: 'NOT_STARTED',
  story: 'Signed up by you',
});

/** The user fields included in sign-in responses. */
export function userFields(person: Person) {
  // The fields are named one by one so that `kyc`, `residence` and `story` stay out of the
  // response. A new field of `Person` is not sent until it is added both here and in the line
  // below.
  const { userId, email, phone, name, userType, verified, phoneVerified, hasCAN } = person;
  return { userId, email, phone, name, userType, verified, phoneVerified, hasCAN };
}
