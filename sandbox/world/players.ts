/** A player as the operator's back office keeps them. Amounts are in cents. */
export interface Player {
  id: string;
  email: string;
  password: string;
  /** Shown at start beside the name: what this player is good for trying. */
  note?: string;
  firstName: string;
  lastName: string;
  countryCode: string;
  state?: string;
  language: string;
  jurisdiction: string;
  currency: string;
  createdAt: number;
  cash: number;
  bonus: number;
}

const base = {
  password: 'Sandbox1!',
  countryCode: 'FI',
  language: 'en_GB',
  jurisdiction: 'curacao',
  currency: 'EUR',
  createdAt: Date.parse('2026-01-15T10:00:00Z'),
  cash: 25_000,
  bonus: 0,
};

export function seedPlayers(): Player[] {
  return [
    {
      ...base,
      id: '100001',
      email: 'mia@example.com',
      firstName: 'Mia',
      lastName: 'Lind',
      note: 'plain login',
    },
  ];
}
