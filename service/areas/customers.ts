import { oncePer } from '../core/oncePer';
import { records, type World } from '../core/World';
import { type Customer, newCustomer, sampleCustomers } from './sampleCustomers';

export const customersOf = records((): Customer[] => Object.values(sampleCustomers()));

export const findCustomer = (world: World, telephone: string) =>
  customersOf(world).find((customer) => customer.telephone === telephone);

export function addCustomer(world: World, telephone: string | null): Customer {
  const customers = customersOf(world);
  const lastId = Math.max(...customers.map(({ id }) => Number(id)));
  const customer = newCustomer(String(lastId + 1), telephone);
  customers.push(customer);
  return customer;
}

/** Records that each customer has for herself, made at their first use. A seed makes new customers. */
export const customerRecords = <Records>(make: (customer: Customer) => Records) => oncePer(make);
