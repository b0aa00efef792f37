import { page } from '@/phone/pages'

export const carServicePages = {
  carHome: page<{ type?: string }>('pagesE/car/zuche/index1'),
  carHomeOlder: page('pagesE/car/zuche/index'),
  serviceArea: page('pagesE/car/servicearea/index'),
  routes: page<{ id: string; type: string; start_date?: string; end_date?: string }>('pagesE/car/select-route/index'),
  routeDetail: page<{ id: string }>('pagesE/car/route-detail/index', { bar: 'standard', title: 'DetailedRoute' }),
  chooseCar: page('pagesE/car/choose-car/index'),
  carModelOlder: page('pagesE/car/car_item/index'),
  carModel: page('pagesE/car/car_item/index1'),
  orderForm: page('pagesE/car/order-filling/index'),
  orderDetail: page<{ order_id: string }>('pagesE/car/orderitem/index'),
}
